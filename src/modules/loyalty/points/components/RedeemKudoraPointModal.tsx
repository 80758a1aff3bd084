/*
 * Draws a popup with the member's balance, a radio list of point options and the amount left to
 * pay. It keeps no choice of its own: a press only calls `onPress`, and the mark moves once the
 * parent passes a new `valueSelected` back. The sums arrive ready made and are only formatted
 * here, so the parent must hand in a total that already reflects the chosen discount.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Radio } from '@/common/components/Base/inputs/Radio';
import { Row, RowTouchableOpacity } from '@/common/components/Base/layout/Row';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Popup } from '@/common/components/UI/Popup';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import type { Id } from '@/core/network/Fields';
import type { KudoraDiscount } from '../models/KudoraList';

type Props = {
  visible: boolean;
  /**
   * Given to both the cross in the header and the popup itself, so it may be called from either.
   */
  onClose: () => void;
  /**
   * Shown in the order given. The ids must differ, since they are the row keys and decide which
   * row is marked; an empty list leaves just the balance and the total.
   */
  data: readonly KudoraDiscount[];
  /** The id of the chosen option; -1 for none. */
  valueSelected: Id;
  /** Gets the option without points when the chosen one is pressed again. */
  onPress: (option: KudoraDiscount) => void;
  /** The member's points. */
  balance: number;
  /**
   * Written as it stands after the discounts and the total, without translation.
   */
  currency: string;
  /** What is left to pay. */
  totalAmount: number;
};

/**
 * Carries the id that `valueSelected` uses for no choice, so no real option may have the id -1.
 * The zeros let the parent treat it like any other option: no points spent, nothing taken off.
 */
const none: KudoraDiscount = { id: -1, discount: 0, pointToUse: 0 };

/** Where a member chooses how many points to spend in a checkout. */
export function RedeemKudoraPointModal({ visible, onClose, data, valueSelected, onPress, ...sums }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // `sums` is the rest of the props: `balance`, `currency` and `totalAmount`.
  return (
    <Popup visible={visible} onClose={onClose}>
      <Row ifJusBetween style={styles.header}>
        <Title text={t('common.kudora.redeem.header')} textStyle={styles.title} />
        <Touchable accessibilityLabel={t('common.close')} hitSlop={10} onPress={onClose}>
          <SVGBase xml={ImageManager.v2.icon24.Close_24px} />
        </Touchable>
      </Row>
      <ScrollViewWapper style={styles.scroll} contentContainerStyle={styles.body}>
        <Text style={styles.balance}>
          {`${t('common.kudora.balance.title')} `}
          <Text weight="semibold">
            {t('common.kudora.balance.value', { value: NumberFormat.numberWithCommas(sums.balance) })}
          </Text>
        </Text>
        <View accessibilityRole="radiogroup">
          {data.map((option) => {
            // The comparison is strict, so 3 and '3' would not match and the row would stay
            // unmarked.
            const isChosen = option.id === valueSelected;
            // Shared by the visible text and the screen reader's label, so the two can't drift
            // apart.
            const label = t('common.use.kudora.text', { value: wholeAmount(option.pointToUse) });
            // A press on the marked row sends `none` in place of the option: with option 5 chosen,
            // pressing 5 gives id -1 and pressing 7 gives option 7.
            return (
              <RowTouchableOpacity
                key={option.id}
                accessibilityRole="radio"
                accessibilityLabel={label}
                aria-checked={isChosen}
                onPress={() => onPress(isChosen ? none : option)}
                style={styles.option}
              >
                <Radio value={isChosen} />
                <Text numberOfLines={1} style={styles.points}>
                  {label}
                </Text>
                <Text weight="semibold">{`-${wholeAmount(option.discount)} ${sums.currency}`}</Text>
              </RowTouchableOpacity>
            );
          })}
        </View>
      </ScrollViewWapper>
      <Row ifJusBetween style={styles.footer}>
        <View style={styles.caption}>
          <Text weight="semibold">{t('common.kudora.total.title')}</Text>
          <Text style={styles.note}>{t('common.kudora.total.sub.title')}</Text>
        </View>
        <Text weight="bold" style={styles.total}>
          {`${NumberFormat.numberWithCommas(sums.totalAmount)} ${sums.currency}`}
        </Text>
      </Row>
    </Popup>
  );
}

/**
 * `scroll` may shrink but not grow, so a short list keeps the popup low, while a long one scrolls
 * between a header and a total that stay in view. `points` takes the width between the radio and
 * the discount, which cuts a long label instead of pushing the discount out.
 */
const useStyles = themedStyles(({ dividers, typography }) => ({
  header: { alignItems: 'center', padding: 16, paddingBottom: 8 },
  title: { fontSize: FontManager.small },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: 16, paddingBottom: 12 },
  balance: { marginBottom: 8, color: typography.textBody },
  option: { alignItems: 'center', gap: 8, height: 44 },
  points: { flex: 1 },
  footer: { alignItems: 'center', gap: 12, padding: 16, borderTopWidth: 1, borderColor: dividers.defaultBoarder },
  caption: { flexShrink: 1 },
  note: { fontSize: FontManager.bage, color: typography.textBody },
  total: { fontSize: FontManager.small, color: typography.textComplete },
}));
