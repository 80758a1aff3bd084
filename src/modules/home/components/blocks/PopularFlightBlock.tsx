/*
 * Shows suggested destinations in two groups, switched by toggles, and hands a pressed place to
 * the flight search. `useSection` delivers a map from group to places; the groups with places
 * become toggles, and the selected one fills the strip. A press sets the destination in the flight
 * stores and then opens the flight stack, which finds it there.
 */
import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { ImageManager } from '@/common/assets/ImageManager';
import { Toggle } from '@/common/components/Base/inputs/Toggle';
import { Strip } from '@/common/components/Base/Strip';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { SearchManager } from '@/modules/flight/managers/SearchManager';
import { AirportSuggestEnum } from '@/modules/flight/models/search/AirportSuggest';
import type { SearchPlace } from '@/modules/flight/models/search/SearchPlace';
import { BlockHeader } from '../BlockHeader';
import { PlaceTile } from '../PlaceTile';
import { useSection } from '../useSection';

const { domestic, inter } = AirportSuggestEnum;
/**
 * The order decides both how the toggles stand and which group is open first: domestic, if it has
 * places.
 */
const groups = [
  { type: domestic, label: 'flight.title.domestic' },
  { type: inter, label: 'flight.title.inter' },
];

type Props = { stores: RootStore; style?: StyleProp<ViewStyle> };

/** Places to fly to, in the country or abroad; a press fills in the flight search. */
export const PopularFlightBlock = memo(function PopularFlightBlock({ stores, style }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const suggestions = useSection(SearchManager.fetchSuggestion);
  const [chosen, setChosen] = useState<string>();
  // A group that is absent from the map or has an empty list gets no toggle. Before the answer
  // `suggestions` is undefined and the result is simply empty.
  const offered = groups.filter(({ type }) => suggestions?.get(type)?.length);
  // With no domestic places and five abroad, `offered` holds just `inter`, which is selected
  // without a press. With nothing offered this is undefined, so the check below handles waiting,
  // failure and empty groups together.
  const selected = chosen ?? offered[0]?.type;
  if (!selected) return null;

  // The destination must be in the store before the navigation, or the search could open without
  // it. Remembering the airport is not awaited, so the screen changes at once.
  const flyTo = (place: SearchPlace) => {
    const { FlightSearchUIStore, FlightSearchAirportUIStore } = stores.FlightRootStore;
    FlightSearchUIStore.choosePlace('to', place);
    void FlightSearchAirportUIStore.addRecentAirport(place);
    DeeplinkManager.navigation.navigate(MainStack.FlightStack);
  };
  // Keying the strip by group mounts a new one on each switch, so no state of the previous group's
  // strip is kept. A suggestion without `data` still gets a tile, but no press handler, since
  // there is no place to search for.
  return (
    <View style={[styles.band, style]}>
      <BlockHeader
        title={t('home.content.flight.popular.title')}
        xml={ImageManager.v2.icon64.Flight_64px}
        iconSize={40}
      />
      <View style={styles.groups}>
        {offered.map(({ type, label }) => (
          <Toggle
            key={type}
            text={t(label)}
            value={type === selected}
            onPress={() => setChosen(type)}
            style={styles.group}
          />
        ))}
      </View>
      <Strip key={selected} gap={16}>
        {suggestions?.get(selected)?.map(({ id, title, subTitle, image, data }) => (
          <PlaceTile key={id} picture={image} title={title} subTitle={subTitle} onPress={data && (() => flyTo(data))} />
        ))}
      </Strip>
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  band: { marginTop: 16, paddingTop: 16, paddingBottom: 8, backgroundColor: background.whiteOverlay },
  groups: { flexDirection: 'row', gap: 8, marginTop: 8, marginBottom: 12, marginHorizontal: 16 },
  group: { height: 32 },
}));
