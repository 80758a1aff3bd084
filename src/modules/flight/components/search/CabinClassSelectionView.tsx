/*
 * Shows the cabin classes on offer as a list in which one is marked as chosen. The classes come
 * from FlightSearchUIStore, while the choice is read from and written to
 * FlightSelectTravelerUIStore. A press goes to the store and comes back as a new value of
 * tempCabinClassSelection; the component keeps no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { Divider } from '@/common/components/Base/Divider';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { SelectedView } from '@/common/components/UI/pickers/SelectedView';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { CabinClassUtil } from '../../models/search/CabinClassUtil';

/**
 * The tab props are accepted to fit the type of a tab page and are not used, since all that is
 * shown comes from the stores.
 */
export const CabinClassSelectionView = observer(function CabinClassSelectionView(_: TabPageProps) {
  const { FlightSearchUIStore, FlightSelectTravelerUIStore } = useStores().FlightRootStore;
  const styles = useStyles();
  return (
    <ScrollViewWapper contentContainerStyle={styles.page}>
      {FlightSearchUIStore.cabinClasses.map((cabin) => {
        // Compared by identity, so the choice must be one of the values in cabinClasses. With any
        // other value no row is marked.
        const isChosen = cabin === FlightSelectTravelerUIStore.tempCabinClassSelection;
        return (
          <View key={cabin}>
            <Touchable
              {...chosenState(isChosen)}
              onPress={() => FlightSelectTravelerUIStore.selectCabin(cabin)}
              style={styles.row}
            >
              <SVGBase xml={CabinClassUtil.getIconCabinClass(cabin)} />
              <Text weight="bold" numberOfLines={1} style={[styles.title, isChosen && styles.chosen]}>
                {CabinClassUtil.getCabinClassText(cabin)}
              </Text>
              {isChosen && <SelectedView />}
            </Touchable>
            <Divider />
          </View>
        );
      })}
    </ScrollViewWapper>
  );
});

/**
 * The title takes all the free width, which pushes the mark of the chosen row to the right edge.
 * The fixed height keeps the rows in place when the mark moves from one to another.
 */
const useStyles = themedStyles(({ typography }) => ({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 56 },
  title: { flex: 1 },
  chosen: { color: typography.textComplete },
}));
