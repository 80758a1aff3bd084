import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { Row } from '@/common/components/Base/layout/Row';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { FlightNotFound } from '../../components/FlightNotFound';
import { HistorySearchCard } from '../../components/search/HistorySearchCard';
import { departureList } from '../../managers/departureList';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import type { SearchCriteria } from '../../models/search/SearchCriteria';
import { Flight, type FlightScreenProps } from '../../routes';

/** Every search that the phone remembers, to be made again or forgotten. */
export const SearchHistoryScreen = observer(function SearchHistoryScreen({
  navigation,
}: FlightScreenProps<'SearchHistory'>) {
  const { FlightSearchUIStore } = useStores().FlightRootStore;
  const { searchHistory } = FlightSearchUIStore;
  const [isEdited, setEdited] = useState(false);
  const { t } = useTranslation();
  const styles = useStyles();
  if (!searchHistory.length) return <FlightNotFound style={styles.screen} />;

  const search = (entry: SearchCriteria) => {
    if (!navigation.isFocused() || !FlightSearchUIStore.onSearchHistory(entry)) return;
    navigation.replace(Flight.FlightSearchResult, departureList());
  };
  const card = (entry: SearchCriteria, index: number) => (
    <HistorySearchCard
      key={entry.key}
      data={entry}
      onPress={() => search(entry)}
      iconRight={isEdited ? ImageManager.v2.icon16.Close_16px : undefined}
      iconRightLabel={t('search.history.remove')}
      iconRightAction={() => FlightSearchUIStore.removeSearchHistory(index)}
      style={fixed.card}
    />
  );
  const [newest, ...older] = searchHistory.map(card);
  return (
    <View style={styles.screen}>
      <ContainerShadow>
        <ScrollViewWapper useInsetBottom contentContainerStyle={fixed.page}>
          <Row ifJusBetween style={[fixed.heading, fixed.middle]}>
            <Text weight="semibold">{t('flight.search.history.last.title')}</Text>
            <Button
              type="clear"
              size="small"
              text={t(isEdited ? 'flight.search.history.clear.all' : 'flight.search.history.clear')}
              textStyle={isEdited && styles.clearAll}
              onPress={() => (isEdited ? FlightAlertManager.clearHistory() : setEdited(true))}
            />
          </Row>
          {newest}
          {older.length > 0 && (
            <Text weight="semibold" style={fixed.heading}>
              {t('flight.search.history.history.title')}
            </Text>
          )}
          {older}
        </ScrollViewWapper>
      </ContainerShadow>
    </View>
  );
});

const fixed = StyleSheet.create({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  heading: { marginBottom: 8 },
  middle: { alignItems: 'center' },
  card: { marginBottom: 12 },
});
const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  clearAll: { color: typography.textError },
}));
