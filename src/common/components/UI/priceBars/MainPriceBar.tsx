import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import { type MemberPrice, SpecialUnlockBanner } from '../SpecialUnlockBanner';
import { MainContentPriceBar, type PriceBarButtonProps, type PriceContent } from './MainContentPriceBar';
import { PriceBarFrame } from './PriceBarFrame';
import { TopContentPriceBar } from './TopContentPriceBar';

type Props = PriceBarButtonProps & {
  dataContent?: PriceContent;
  /** Shown with `useTopContent` only. */
  dataPromotion?: MemberPrice;
  useTopContent?: boolean;
  /** Shown in place of the member price. */
  renderTop?: ReactNode;
  /** "Continue" when absent. */
  textButton?: string;
  disabledSubmit?: boolean;
  /** A busy mark in place of the amount; the button stays. */
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The blue bar at the foot of a screen: the running price and the way on. */
export function MainPriceBar(props: Props) {
  const { dataContent, dataPromotion, useTopContent, renderTop, textButton, disabledSubmit, ...rest } = props;
  const { containerStyle, style, ...content } = rest;
  const { t } = useTranslation();
  const memberPrice = useTopContent && (
    <TopContentPriceBar>{dataPromotion && <SpecialUnlockBanner {...dataPromotion} />}</TopContentPriceBar>
  );
  return (
    <PriceBarFrame containerStyle={containerStyle} style={style}>
      {renderTop ?? memberPrice}
      <MainContentPriceBar
        {...content}
        {...dataContent}
        mode="dark"
        textButton={textButton ?? t('flight.price.bar.button.continue')}
        disabled={disabledSubmit}
      />
    </PriceBarFrame>
  );
}
