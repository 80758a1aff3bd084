export interface EarnOffer {
  readonly id: number;
  readonly banner: string;
  readonly title: string;
  readonly subtitle: string;
  readonly point: number;
  readonly minimumSpend: number;
  readonly currency?: string;
  readonly activeDate?: string;
  readonly expiredAt?: string;
  /** Takes the place of the offer's sheet. */
  readonly onPress?: () => void;
}
