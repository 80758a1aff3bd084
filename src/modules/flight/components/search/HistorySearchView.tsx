/*
 * Shows the given searches as a horizontal strip of cards under a heading with a button for the
 * full list. It neither loads nor sorts them, so the parent decides which searches appear and in
 * what order. With no searches the whole block goes, and the button with it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Row } from '@/common/components/Base/layout/Row';
import { Strip } from '@/common/components/Base/Strip';
import { Text } from '@/common/components/Base/Text';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SearchCriteria } from '../../models/search/SearchCriteria';
import { HistorySearchCard } from './HistorySearchCard';

type Props = {
  /**
   * Each search needs a key that is unique in the list, since React tells the cards apart by it.
   */
  data: readonly SearchCriteria[];
  /**
   * Receives the whole search, bound to its card here because the card reports a press without
   * arguments.
   */
  onPress: (search: SearchCriteria) => void;
  onPressSeeAll: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The latest searches, to be made again with one press. */
export function HistorySearchView({ data, onPress, onPressSeeAll, style }: Props) {
  // Called before the early return, because a hook must not be skipped when the list turns empty.
  const { t } = useTranslation();
  if (!data.length) return null;
  return (
    <View style={style}>
      <Row ifJusBetween style={styles.heading}>
        <Text role="heading" aria-level={2} weight="semibold">
          {t('flight.title.seacrh_again')}
        </Text>
        <Button type="clear" size="small" text={t('flight.button.see_all')} onPress={onPressSeeAll} />
      </Row>
      <Strip gap={12}>
        {data.map((search) => (
          <HistorySearchCard key={search.key} data={search} onPress={() => onPress(search)} />
        ))}
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', marginBottom: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
});
