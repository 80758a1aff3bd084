/*
 * Draws the strip with the filter button and a sideways row of category chips. It reads the list
 * and filter stores inside a MobX observer, so it follows a search without being told. A press on
 * a chip goes to the list store, while opening the filter is left to the parent.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useAnnounced } from '@/common/functions/hook/useAnnounced';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { SideRow } from '../SideRow';
import { ActivitiesTag } from './ActivitiesTag';

/** The way to the filter, and a chip for each category that has results. */
export const ActivitiesFilterBar = observer(function ActivitiesFilterBar({ onFilter }: { onFilter: () => void }) {
  const { listStore, filterStore } = useStores().ActivitiesRootStore;
  const { fillPrimary } = useTheme().color.icon;
  const { t } = useTranslation();
  const { isCompleted, totals } = listStore.search;
  // Hands over a text such as "label: 42" once a search is complete without a failure, and
  // undefined at other times, so a total from an unfinished or failed search is not announced.
  useAnnounced(isCompleted && !listStore.hasFailed ? `${t('flight.search.result')}: ${totals}` : undefined);
  // Choices that match nothing can still be taken back.
  const canFilter = listStore.ativities.length > 0 || filterStore.hasChoices;
  // The button is off only when there are neither results nor choices. The spinner shows for any
  // status but 'succeeded', so not for a loading status alone. The store marks chips that are not
  // selected, hence the negation for isChosen.
  return (
    <View style={styles.strip}>
      <Touchable disabled={!canFilter} onPress={onFilter} style={styles.filter}>
        <SVGBase xml={ImageManager.v2.icon24.Filter_24px} width={24} height={24} color={fillPrimary} />
        <TextStyled weight="bold" size="textSmall">
          {t('flight.search.result')}
        </TextStyled>
        {listStore.status !== 'succeeded' && <ActivityIndicator aria-hidden size={20} color={fillPrimary} />}
      </Touchable>
      <SideRow contentContainerStyle={styles.chips}>
        {listStore.chips.map(({ key, label, icon, isNotSelect }) => (
          <ActivitiesTag
            key={key}
            text={label}
            icon={icon}
            isChosen={!isNotSelect}
            onPress={() => void listStore.pressChip(key)}
          />
        ))}
      </SideRow>
    </View>
  );
});

/**
 * The side padding belongs to the button and not to the strip, which lets the chips scroll up to
 * the right edge.
 */
const styles = StyleSheet.create({
  strip: { height: 40, flexDirection: 'row', marginBottom: 8 },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: MAIN_PADDINGHORIZONTAL, paddingRight: 8 },
  chips: { alignItems: 'center', gap: 8, paddingLeft: 4 },
});
