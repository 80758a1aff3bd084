/*
 * Stacks the parts of a payment step in a white `PriceBarFrame`: member price, total, points to
 * earn and the submit button. The first three appear only when their props ask for them,
 * independently of each other, while the button is always there. Amounts arrive as finished texts
 * and are only put together here.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { BonusTag } from '../BonusTag';
import { type MemberPrice, SpecialUnlockBanner } from '../SpecialUnlockBanner';
import { PriceBarFrame } from './PriceBarFrame';

/** Amounts that are ready to read. */
type PaymentContent = {
  /**
   * When it is missing, the total's place stays blank, but the row is still drawn.
   */
  totalPrice?: string;
  /** The price before discounts, struck through. */
  fullPrice?: string;
  /**
   * Stands before the amounts here, unlike in `MainContentPriceBar`, where it follows them.
   */
  currency?: string;
};

/**
 * `onPress` and `onSubmit` are separate ways on: the first belongs to the row with the total, the
 * second to the button.
 */
type Props = {
  /**
   * Without it the row with the total is left out, and `onPress` has nothing to act on.
   */
  dataContent?: PaymentContent;
  dataPromotion?: MemberPrice;
  /** A press on the total. */
  onPress?: () => void;
  onSubmit?: () => void;
  /**
   * Disables the button alone; the total can still be pressed.
   */
  disabledSubmit?: boolean;
  /** "Pay" when absent or empty. */
  textBtn?: string;
  /** Says how many points the traveller will earn. */
  useKudoraPoint?: boolean;
  /**
   * Read only with `useKudoraPoint`. When absent it counts as 0, and the tag is shown with that 0.
   */
  kudoraPoint?: number;
  /**
   * Passed to the frame as it is, whereas `style` is laid over the padding of `content` and can
   * replace it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The white bar of a confirmation step: what to pay, and the button that pays. */
export function PaymentSummaryBar(props: Props) {
  // Taken apart in two steps; `rest` serves only the next line and is not spread onto a view, so a
  // new prop has no effect until it is named here.
  const { dataContent, dataPromotion, onPress, onSubmit, disabledSubmit, textBtn, useKudoraPoint, ...rest } = props;
  const { kudoraPoint = 0, containerStyle, style } = rest;
  const styles = useStyles();
  const { t } = useTranslation();
  return (
    <PriceBarFrame white containerStyle={containerStyle} style={[styles.content, style]}>
      {dataPromotion && <SpecialUnlockBanner {...dataPromotion} style={styles.memberPrice} />}
      {dataContent && <Total {...dataContent} onPress={onPress} />}
      {useKudoraPoint && (
        <View style={styles.points}>
          <Text style={styles.earn}>{t('flight.point.receive.after')}</Text>
          <BonusTag text={`${kudoraPoint} ${t('flight.point')}`} />
        </View>
      )}
      <SubmitButton
        text={textBtn || t('common.button.pay')}
        onPress={onSubmit}
        disabled={disabledSubmit}
        containerStyle={styles.button}
      />
    </PriceBarFrame>
  );
}

/**
 * Joins the amounts into one text: "THB", a full price of "1,500" and a total of "1,200" read "THB
 * 1,500 1,200", with the middle one struck through. The two prices are not compared, so a caller
 * without a discount should leave `fullPrice` out or empty, or the same amount stands there twice.
 */
function Total({ totalPrice, fullPrice, currency, onPress }: PaymentContent & { onPress?: () => void }) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  return (
    <Touchable disabled={!onPress} onPress={onPress} style={styles.row}>
      <Text weight="bold" style={styles.label}>
        {t('common.total.amount')}
      </Text>
      <Text weight="semibold" right style={styles.amounts}>
        {`${currency ?? ''} `}
        {!!fullPrice && (
          <Text weight="semibold" strikethrough style={styles.fullPrice}>
            {fullPrice}
          </Text>
        )}
        <Text weight="semibold" style={styles.total}>
          {` ${totalPrice ?? ''} `}
        </Text>
      </Text>
      <SVGBase xml={ImageManager.v2.icon16.Right_16px} width={16} height={16} color={icon.fillPrimary} />
    </Touchable>
  );
}

/**
 * `label` grows and so pushes the amounts to the right edge; `amounts` may shrink, which keeps
 * room for the arrow beside a long price. The nested `total` sets its own size and colour, since
 * it would otherwise inherit the small type of `amounts`.
 */
const useStyles = themedStyles(({ typography }) => ({
  content: { padding: 16 },
  memberPrice: { marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexGrow: 1, marginRight: 8 },
  amounts: { flexShrink: 1, fontSize: FontManager.extraSmall, color: typography.textBody },
  fullPrice: { fontSize: FontManager.extraSmall, color: typography.textBody },
  total: { fontSize: FontManager.body, color: typography.textComplete },
  points: { flexDirection: 'row', alignItems: 'center', marginBottom: 16 },
  earn: { flexShrink: 1, marginRight: 8, fontSize: FontManager.extraSmall },
  button: { marginTop: 8 },
}));
