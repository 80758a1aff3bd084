/*
 * Lists searches as cards, with the newest under a heading of its own and the others under a
 * second one. The caller draws the cards and owns the list; this component holds only whether it
 * is being edited. One button serves two steps: the first press starts the editing, which reaches
 * the cards through `renderCard`, and the next one asks the caller to clear everything.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { Row } from '@/common/components/Base/layout/Row';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

type Props<Search> = {
  /** Newest first. */
  searches: readonly Search[];
  /** Gives a card with a key. While the list is edited, it has a button that removes it. */
  renderCard: (search: Search, isEdited: boolean, index: number) => ReactNode;
  /**
   * Called from the second press on. The cards stay until the caller passes an empty `searches`.
   */
  onClearAll: () => void;
  /** Shown without any search. */
  empty: ReactNode;
};

/** The body of a screen that lists a product's searches. Its button begins the editing, and then clears them all. */
export function RecentSearches<Search>({ searches, renderCard, onClearAll, empty }: Props<Search>) {
  // Nothing here sets it back to false, so the editing lasts as long as the component is mounted.
  const [isEdited, setEdited] = useState(false);
  const { t } = useTranslation();
  const styles = useStyles();
  const { bottom } = useInsets();
  if (searches.length === 0) return <View style={styles.screen}>{empty}</View>;

  // Three searches give one `newest` card and two `older` ones; a single search leaves `older`
  // empty, and its heading is skipped. `older` is rendered as an array, which is why the cards
  // need keys.
  const [newest, ...older] = searches.map((search, index) => renderCard(search, isEdited, index));
  return (
    <View style={styles.screen}>
      <ContainerShadow>
        <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 12 }]}>
          <Row ifJusBetween style={styles.heading}>
            <Text weight="semibold">{t('flight.search.history.last.title')}</Text>
            <Button
              type="clear"
              size="small"
              text={t(isEdited ? 'flight.search.history.clear.all' : 'flight.search.history.clear')}
              textStyle={isEdited && styles.clearAll}
              onPress={() => (isEdited ? onClearAll() : setEdited(true))}
            />
          </Row>
          {newest}
          {older.length > 0 && <Text weight="semibold">{t('flight.search.history.history.title')}</Text>}
          {older}
        </ScrollView>
      </ContainerShadow>
    </View>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  page: { gap: 12, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  heading: { alignItems: 'center' },
  clearAll: { color: typography.textError },
}));
