/*
 * Lists the price groups of a cart or a booking as cards, with the total on a bar below them. The
 * groups are worked out by priceGroups on each draw, inside the observer, so changes to the
 * observable prices it reads bring a new draw. The total is taken from the store and is not added
 * up from the rows shown.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Prices } from '../../stores/booking/bookedPrices';
import { PriceRows } from './PriceRows';
import { priceGroups } from './priceGroups';

/** Where the total of a cart or of a booking comes from. Lies in a popup. */
export const FlightPriceDetails = observer(function FlightPriceDetails({ cartStore }: { cartStore: Prices }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // A group's label is both its translation key and its React key, so two groups must not share
  // one. The cards scroll between the heading and the total, which both stay in place.
  return (
    <>
      <Text role="heading" aria-level={2} weight="bold" centered style={styles.title}>
        {t('flight.modal.details.title')}
      </Text>
      <ScrollViewWapper style={styles.scroll} contentContainerStyle={styles.cards}>
        {priceGroups(cartStore).map(({ label, rows }) => (
          <Card key={label} style={styles.card}>
            <Title type="normal" text={t(label)} />
            <PriceRows rows={rows} />
          </Card>
        ))}
      </ScrollViewWapper>
      <View style={styles.total}>
        <Text weight="semibold">{t('flight.modal.total.amount.title')}</Text>
        <Text>
          {`${cartStore.currency} `}
          <Text weight="bold" style={styles.amount}>
            {` ${moneyText(cartStore.totalPrice)}`}
          </Text>
        </Text>
      </View>
    </>
  );
});

/**
 * The scroll area may shrink but not grow: a few cards leave no empty space above the total, and
 * many cards scroll instead of pushing it out.
 */
const useStyles = themedStyles(({ dividers, typography }) => ({
  title: { marginTop: 16, marginBottom: 8, fontSize: FontManager.small },
  scroll: { flexGrow: 0, flexShrink: 1 },
  cards: { gap: 12, padding: 16, paddingTop: 8 },
  card: { gap: 8 },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderTopWidth: 1,
    borderColor: dividers.defaultBoarder,
  },
  amount: { fontSize: FontManager.small, color: typography.textComplete },
}));
