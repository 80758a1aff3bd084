/*
 * Shows a card and its visitor counters for each market on the store's list, and one sheet that
 * serves both to add a market and to change or remove a listed one. The local state only says
 * whether the sheet is open and which market it was opened for; the list itself lives in the
 * store. A choice in the sheet goes to the store, whose list then decides which groups are drawn.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import { localeSelectPackage } from '../../../locale/booking';
import type { Target } from '../../../models/PaxAmount';
import { capitalize } from '../../models/visitorLabels';
import type { ActivitiesSelectBookingStore } from '../../stores/ActivitiesSelectBookingStore';
import { NationalityModal } from './NationalityModal';
import { VisitorCardCounter } from './VisitorCardCounter';

/**
 * `markets` is everything on offer, while the store holds those already listed. The current market
 * is recognised by its `code`, so another object with the same code counts as the same market.
 */
type Props = { store: ActivitiesSelectBookingStore; markets: readonly Target[] };

/** The counters of a show time that is priced by market: a group for each market that the traveller adds. */
export const MarketGroups = observer(function MarketGroups({ store, markets }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // `current` stays while the sheet slides away.
  const [{ isOpen, current }, setSheet] = useState<{ isOpen: boolean; current?: Target }>({ isOpen: false });
  // `current` decides what a choice in the sheet does: with a market it replaces that one, without
  // it adds. The add card opens the sheet with no `current`, so one kept from an earlier edit
  // cannot turn an addition into a replacement. With three markets of which two are listed, adding
  // offers the one left, while editing offers two: the current one and the one left. Once all
  // three are listed the add card goes away.
  const listed = store.selectedNationalityList;
  return (
    <>
      {listed.map((market) => (
        <Section key={market.code}>
          <Card onPress={() => setSheet({ isOpen: true, current: market })} style={styles.row}>
            <View style={styles.texts}>
              <Text style={styles.note}>{t(localeSelectPackage.nationalityTitle)}</Text>
              <Text weight="semibold" style={styles.market}>
                {capitalize(market.name)}
              </Text>
            </View>
            <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} width={24} height={24} color={icon.black} />
          </Card>
          {store.itemsOf(market).map(([key]) => (
            <VisitorCardCounter key={key} store={store} itemKey={key} />
          ))}
        </Section>
      ))}
      {listed.length < markets.length && (
        <Card onPress={() => setSheet({ isOpen: true })} style={[styles.row, styles.add]}>
          <SVGBase xml={ImageManager.v2.icon24.Plus_24px} color={icon.fillPrimary} />
          <Text weight="semibold" style={[styles.texts, styles.link]}>
            {t(localeSelectPackage.addNationalityText)}
          </Text>
        </Card>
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

/**
 * `row` is shared by the market cards and the add card. `texts` takes the free width, which pushes
 * the arrow of a market card to the far edge.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  add: { backgroundColor: background.whiteOverlay },
  texts: { flex: 1 },
  note: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  market: { marginVertical: 0, color: typography.textComplete },
  link: { color: typography.textTextLink },
}));
