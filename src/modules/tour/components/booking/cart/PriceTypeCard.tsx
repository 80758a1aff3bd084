/*
 * Draws one row with an icon, a title, a price and a counter between two step buttons. The count
 * lives with the caller: a press only calls onIncrease or onDecrease, and the new number comes
 * back as count. The price decides the shape of the row: above 0 it shows the price and the
 * counter, otherwise a notice of unavailability and no counter.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Badge } from '@/common/components/Base/Badge';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Step } from '@/common/components/UI/StepperButton';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';

type Props = {
  icon: string;
  title: string;
  /**
   * Undefined and an empty string both leave the note out.
   */
  extraText?: string;
  /** The list price; 0 is not sold. */
  price?: number;
  /**
   * An amount, not a percentage: with a price of 1000 and a discount of 200, 1000 is struck
   * through and 800 follows. At 0 only the price is shown. The difference isn't clamped, so the
   * discount is expected to stay at or below the price.
   */
  discount?: number;
  count?: number;
  /**
   * The caller works out both limits; here they only disable the matching step button.
   */
  canBeAdd: boolean;
  canBeSubtract: boolean;
  onIncrease: () => void;
  onDecrease: () => void;
};

/** Counts the travellers of one kind of room. */
export function PriceTypeCard({ icon, title, extraText, price = 0, discount = 0, count = 0, ...counter }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { Min_24px, Plus_24px } = ImageManager.v2.icon24;
  // Stands before the price is looked at, since a hook can't sit in a branch; it therefore runs
  // for an unavailable row too.
  useAnnouncedOnPhone(String(count));
  return (
    <Card style={styles.card}>
      <SVGBase xml={icon} width={32} height={32} />
      <View style={styles.texts}>
        <Text weight="semibold">{title}</Text>
        {!!extraText && <Text style={styles.note}>{extraText}</Text>}
        {price > 0 ? (
          <View style={styles.prices}>
            {discount > 0 && (
              <Text strikethrough style={styles.note}>
                {wholeAmount(price)}
              </Text>
            )}
            <Text weight="semibold" style={styles.price}>
              {`${wholeAmount(price - discount)} ${CurrencyManager.currency.toUpperCase()}`}
            </Text>
          </View>
        ) : (
          <Text style={styles.unavailable}>{t('tour.detail.cart.unavailable')}</Text>
        )}
      </View>
      {price > 0 && (
        <View style={styles.counter}>
          <Step
            icon={Min_24px}
            label={`${t('stepper.less')} ${title}`}
            disabled={!counter.canBeSubtract}
            onPress={counter.onDecrease}
          />
          <View role="status">
            <Badge mode="primaryRight" value={count} badgeStyle={styles.badge} textStyle={styles.count} />
          </View>
          <Step
            icon={Plus_24px}
            label={`${t('stepper.more')} ${title}`}
            disabled={!counter.canBeAdd}
            onPress={counter.onIncrease}
          />
        </View>
      )}
    </Card>
  );
}

/**
 * The counter's left margin of -10 cancels the card's gap of 10 and leaves that width to the
 * texts. The badge's minWidth keeps the step buttons in place for as long as the number fits into
 * it.
 */
const useStyles = themedStyles(({ typography }) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 0 },
  texts: { flex: 1 },
  note: { fontSize: FontManager.bage, color: typography.textBody },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  price: { color: typography.textTextLink },
  unavailable: { color: typography.textDisable },
  counter: { flexDirection: 'row', alignItems: 'center', marginLeft: -10 },
  badge: { minWidth: 28, alignItems: 'center', paddingHorizontal: 4 },
  count: { fontSize: FontManager.textSmall },
}));
