/*
 * Shows the searched days, guests and rooms as three tags inside one touchable. It observes
 * `store.searchData`, so the tags are redrawn when the search changes. A press opens the search
 * form on that same store, so the form and the tags share one state.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { Tag } from '@/common/components/Base/Tag';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import type { HotelPlace } from '../models/search/HotelPlace';
import { Hotel, type HotelNavigation } from '../routes';
import type { BaseSearch } from '../stores/search/BaseSearch';
import { stayTexts } from './stayTexts';

type Props = {
  store: BaseSearch;
  /** The tags stand on the pages of one hotel. */
  isDetail?: boolean;
  /** Called after another search was made. */
  callback?: (place?: HotelPlace) => void;
  style?: StyleProp<ViewStyle>;
};

/** The stay that was searched for. A press opens the form to change it. */
export const HotelSearchSummaryTags = observer(function HotelSearchSummaryTags(props: Props) {
  const { store, isDetail, callback, style } = props;
  const navigation = useNavigation<HotelNavigation>();
  const styles = useStyles();
  // The texts are made anew in each render from the observed search and the current locale, so a
  // change of either shows up here.
  const { days, guests, rooms } = stayTexts(store.searchData, useStores().locale.locale);
  // `isDetail` only picks the form's mode: 'editRoom' on one hotel's pages, 'search' elsewhere.
  // The store and the callback travel as objects in the route's params.
  const open = () =>
    navigation.navigate(Hotel.ModalSearchHotel, { type: isDetail ? 'editRoom' : 'search', store, callback });
  return (
    <Touchable testID="stay-summary" hitSlop={6} onPress={open} style={[styles.row, style]}>
      {[days, guests, rooms].map((text) => (
        <Tag key={text} text={text} style={styles.tag} textStyle={styles.text} />
      ))}
    </Touchable>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 5 },
  tag: { paddingHorizontal: 8 },
  text: { color: typography.textPrimary },
}));
