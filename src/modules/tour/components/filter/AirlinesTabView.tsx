/*
 * Lists the airlines of the tour filter with a search field and a box for choosing them all. The
 * choice lives in TourFilterUIStore and the searched text only in this component, so typing
 * changes which rows are drawn and not what is chosen. A press goes to the store, and the observer
 * wrapper redraws the ticks from it.
 */
import { observer } from 'mobx-react-lite';
import { Fragment, useState } from 'react';
import { Pressable, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { fingersOnly } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { FilterSearch } from '@/common/components/UI/filter/FilterSearch';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourAirline } from '../../models/TourAirline';
import { FilterPage } from './FilterPage';

/** The choice of airlines. "Choose all" means the whole list, also while a search narrows its rows. */
export const AirlinesTabView = observer(function AirlinesTabView() {
  const { TourFilterUIStore: filter } = useStores().TourRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // Lost when the component unmounts, unlike the choice in the store.
  const [searched, setSearched] = useState('');
  // The text may stand anywhere in the name, but upper and lower case count: "air" does not match
  // "Air". With nothing typed, all airlines are shown. A chosen airline that the search hides
  // stays chosen.
  const shown = filter.airline.filter(({ airlineName }) => airlineName.includes(searched));
  // The key joins code and name, so two airlines that share a code still get separate rows. The
  // choice goes by code alone, so such rows are ticked together. Dividers go by the position among
  // the shown rows, so the first visible one has none above it, whatever the search leaves.
  return (
    <FilterPage>
      <FilterSearch value={searched} onChangeText={setSearched} />
      <View style={styles.header}>
        <Title type="normal" text={t('flight.filter.tab.title.airlines')} />
        <CheckBox
          text={t('flight.filter.text.choose.all')}
          value={filter.hasAllAirlines}
          onPress={() => filter.setAirlineSelectAll()}
          textStyle={!filter.hasAllAirlines && styles.quiet}
        />
      </View>
      {shown.map((airline, n) => (
        <Fragment key={airline.airlineCode + airline.airlineName}>
          {n > 0 && <Divider />}
          <AirlineItem
            airline={airline}
            isChosen={filter.airlineSelected.includes(airline.airlineCode)}
            onPress={() => filter.setAirlineSelect(airline.airlineCode)}
          />
        </Fragment>
      ))}
    </FilterPage>
  );
});

/**
 * The row and its box have the same onPress, so a tap on the logo or the name does what a tap on
 * the box does. The box has no text of its own here, which is why it gets the airline's name as
 * its accessibility label.
 */
function AirlineItem({ airline, isChosen, onPress }: { airline: TourAirline; isChosen: boolean; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Pressable {...fingersOnly} onPress={onPress} style={styles.row}>
      <CheckBox value={isChosen} onPress={onPress} accessibilityLabel={airline.airlineName} />
      <CachedImage source={{ uri: airline.airlineLogo }} resizeMode="contain" style={styles.logo} />
      <Text weight="semibold" numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
        {airline.airlineName}
      </Text>
    </Pressable>
  );
}

/**
 * The name takes the width that the box and logo leave, and is cut to one line there, so a long
 * one does not make its row taller.
 */
const useStyles = themedStyles(({ typography }) => ({
  quiet: { color: typography.textBody },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  logo: { width: 28, height: 28 },
  name: { flex: 1 },
  chosen: { color: typography.textComplete },
}));
