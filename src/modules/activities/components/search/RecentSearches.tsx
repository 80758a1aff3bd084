/*
 * Lists the stored searches under a heading, with a button to clear them all. The list comes from
 * the search store, and the component is a MobX observer so that it can follow changes there. A
 * chosen entry goes up to the caller, a single removal goes straight to the store by title, and
 * clearing everything goes through `ActivitiesAlertManager` to be confirmed.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Divider } from '@/common/components/Base/Divider';
import { Title } from '@/common/components/Base/Title';
import { HistorySearch } from '@/common/components/UI/HistorySearch';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { ActivitiesAlertManager } from '../../managers/ActivitiesAlertManager';
import type { ModelAutoComplete } from '../../models/ModelAutoComplete';
import { NotFoundActivities } from '../NotFoundActivities';

export const RecentSearches = observer(function RecentSearches({
  onChoose,
}: {
  /**
   * Gets the whole stored entry, so the caller has its other fields at hand and not the title
   * alone.
   */
  onChoose: (entry: ModelAutoComplete) => void;
}) {
  const { searchStore } = useStores().ActivitiesRootStore;
  const { t } = useTranslation();
  // Has to be read during the render, as MobX tracks only what an observer reads then. The titles
  // serve as React keys, which relies on the history holding each title once. Dividers stand
  // between entries: three entries get two. With none, the button is disabled and the notice is
  // shown.
  const entries = searchStore.searchHistory;
  return (
    <View style={styles.block}>
      <Divider />
      <View style={styles.head}>
        <Title type="normal" text={t('tour.title.recentlySearch')} />
        <Button
          type="clear"
          size="small"
          text={t('activity.history.title.clearAll')}
          disabled={entries.length === 0}
          onPress={() => ActivitiesAlertManager.clearHistory()}
        />
      </View>
      {entries.map((entry, place) => (
        <Fragment key={entry.title}>
          {place > 0 && <Divider />}
          <HistorySearch
            name={entry.title}
            subName={entry.country}
            onPress={() => onChoose(entry)}
            onRemove={() => void searchStore.removeHistoryByName(entry.title)}
          />
        </Fragment>
      ))}
      {entries.length === 0 && <NotFoundActivities context="activitySearches" style={styles.none} />}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginTop: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16, marginBottom: 4 },
  none: { marginTop: 35 },
});
