import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

/** The routes of the points' detail stack. Links name them: never change one, misspelt or not. */
export const KudoraDetail = {
  MyQR: 'MyQR',
  Transfer: 'Transfer',
  TopUp: 'TopUp',
  MyRedeem: 'MyRedeem',
  KudoraPointConditions: 'KudoraPointConditions',
  KudoraExchageRate: 'KudoraExchageRate',
  KudoraRewardMain: 'KudoraRewardMain',
  KudoraRewardDetail: 'KudoraRewardDetail',
  TransactionReceipt: 'TransactionReceipt',
} as const;

export const Wallpaper = { MianWallpaper: 'MianWallpaperScreen', WallpaperView: 'WallpaperViewScreen' } as const;

export const NTFS = { NFTMain: 'NFTMain', NFTDetail: 'NFTDetail' } as const;

/** What a transfer link names. */
export interface TransferParams {
  readonly wendoraId?: string;
  readonly transferPoint?: string;
}

export interface ReceiptParams {
  readonly component?: ReactNode;
  /** Runs at "Done". */
  readonly redirect?: () => void;
}

export interface AlbumParams {
  readonly tag?: string;
  /** Shows the album that is held, without a load. */
  readonly skip?: boolean;
}

export interface WallpaperParams {
  readonly id?: string;
  readonly tag?: string;
  readonly item_ref?: string;
  readonly redeem_point?: number;
  /** The album's. */
  readonly name?: string;
}

/** The title, and the wallet as the campaign's link names it. */
export interface NFTParams {
  readonly name?: string;
  readonly wallet?: string;
  readonly hash?: string;
  readonly message?: string;
}

export type LoyaltyNavigation = NativeStackNavigationProp<ParamListBase>;

export interface LoyaltyScreenProps<Params = object> {
  readonly navigation: LoyaltyNavigation;
  readonly route: { readonly params?: Params };
}
