/*
 * Keeps in state which of two kinds is chosen and shows only the cards of that kind. All the
 * records come in through `data`, so a press on a toggle merely filters them anew and asks for
 * nothing. A press on a card hands its deep link to `DeeplinkManager`, and the result is not
 * waited for.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/common/components/Base/inputs/Toggle';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { DestinationType, type Popular } from '../../models/content';
import { PopularCard } from '../PopularCard';
import { SideRow } from '../SideRow';

/**
 * `type` is compared with the records' own `type` letter for letter, so 'domestic' would match
 * none of the 'Domestic' ones.
 */
const kinds = [
  { kind: DestinationType.domestic, type: 'Domestic', label: 'tour.search.tag.label.domestic' },
  { kind: DestinationType.international, type: 'International', label: 'tour.search.tag.label.international' },
] as const;

/** Popular activities at home, or abroad. Their prices are in baht, whatever currency the app shows. */
export function PopularDestinations({ data }: { data: readonly Popular[] }) {
  // Holds the entry itself: the toggles compare by identity, which works because `kinds` is built
  // once, outside the component.
  const [chosen, choose] = useState<(typeof kinds)[number]>(kinds[0]);
  const { t } = useTranslation();
  // The row is keyed by the chosen kind, so a switch mounts a new row and no state of the old one
  // carries over.
  return (
    <>
      <View style={styles.toggles}>
        {kinds.map((each) => (
          <Toggle key={each.kind} text={t(each.label)} value={each === chosen} onPress={() => choose(each)} />
        ))}
      </View>
      <SideRow key={chosen.kind}>
        {data
          .filter(({ type }) => type === chosen.type)
          .map((popular) => (
            <PopularCard
              key={popular.title + popular.deeplinkUrl}
              popular={popular}
              currency="THB"
              onPress={() => void DeeplinkManager.parse(popular.deeplinkUrl)}
            />
          ))}
      </SideRow>
    </>
  );
}

const styles = StyleSheet.create({
  toggles: { flexDirection: 'row', gap: 8, marginHorizontal: MAIN_PADDINGHORIZONTAL, marginTop: 12, marginBottom: 4 },
});
