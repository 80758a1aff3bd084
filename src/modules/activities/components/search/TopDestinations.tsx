/*
 * Shows the destinations in the order given, and a press hands the whole record to the caller.
 * Title and value together make the key, so two destinations may share a title if their values
 * differ.
 */
import { StyleSheet } from 'react-native';
import { SuggestSearch } from '@/common/components/UI/SuggestSearch';
import type { Destination } from '../../models/content';
import { SideRow } from '../SideRow';

type Props = { data: readonly Destination[]; onPressItem: (destination: Destination) => void };

export const TopDestinations = ({ data, onPressItem }: Props) => (
  <SideRow contentContainerStyle={styles.row}>
    {data.map((each) => (
      <SuggestSearch
        key={each.title + each.value}
        title={each.title}
        subtitle={each.subTitle}
        url={each.picUrl}
        onPress={() => onPressItem(each)}
      />
    ))}
  </SideRow>
);

const styles = StyleSheet.create({ row: { paddingHorizontal: 8 } });
