/*
 * Draws a section for each market on the store's list: a card that opens the sheet for that
 * market, and a counter for each of its price rows. One sheet serves the cards and the add button,
 * and `current` tells the two apart: with it a choice replaces that market, without it the choice
 * is added. The list and the amounts belong to the store, so a choice comes back into view through
 * the observer, while the sheet's own state stays here.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { SelectCard } from '@/common/components/UI/SelectCard';
import { capitalized } from '@/core/locale/capitalized';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import { localeSelectPackage } from '../../../locale/booking';
import type { Target } from '../../../models/PaxAmount';
import type { ActivitiesSelectBookingStore } from '../../../stores/booking/ActivitiesSelectBookingStore';
import { AddInput } from './AddInput';
import { NationalityModal } from './NationalityModal';
import { VisitorCardCounter } from './VisitorCardCounter';

/**
 * `markets` are those that may be chosen; which of them are listed is asked of the store.
 */
type Props = { store: ActivitiesSelectBookingStore; markets: readonly Target[] };

/** The counters of a show time that is priced by market: a group for each market that the traveller adds. */
export const MarketGroups = observer(function MarketGroups({ store, markets }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // `current` stays while the sheet slides away.
  const [{ isOpen, current }, setSheet] = useState<{ isOpen: boolean; current?: Target }>({ isOpen: false });
  // The add button stays while the list is shorter than `markets`: with 2 of 3 listed it shows,
  // with 3 of 3 it goes. The sheet gets the markets not yet listed plus the current one, so a
  // market listed in another section cannot be picked again, while the one being changed still has
  // its row.
  const listed = store.selectedNationalityList;
  return (
    <>
      {listed.map((market) => (
        <Section key={market.code}>
          <SelectCard
            textTitle={t(localeSelectPackage.nationalityTitle)}
            value={capitalized(market.name)}
            onPress={() => setSheet({ isOpen: true, current: market })}
          />
          <Text role="heading" aria-level={2} weight="semibold" style={styles.heading}>
            {t(localeSelectPackage.visitorTitle)}{' '}
            <Text style={[styles.heading, styles.market]}>({capitalized(market.name)})</Text>
          </Text>
          {store.itemsOf(market).map(([key]) => (
            <VisitorCardCounter key={key} store={store} itemKey={key} market={market} />
          ))}
        </Section>
      ))}
      {listed.length < markets.length && (
        <AddInput textTitle={t(localeSelectPackage.addNationalityText)} onPress={() => setSheet({ isOpen: true })} />
      )}
      <NationalityModal
        visible={isOpen}
        current={current}
        data={markets.filter((market) => market.code === current?.code || !store.isListed(market))}
        onSelect={(market) =>
          current ? store.replaceNationalityOnList(current, market) : store.addNationalityToList(market)
        }
        onRemove={(market) => store.removeNationalityOnList(market)}
        onClose={() => setSheet({ isOpen: false, current })}
      />
    </>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  heading: { marginVertical: 0, fontSize: FontManager.textSmall },
  market: { color: typography.textTextLink },
}));
