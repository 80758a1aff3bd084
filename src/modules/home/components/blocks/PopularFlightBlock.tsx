import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { ImageManager } from '@/common/assets/ImageManager';
import { Toggle } from '@/common/components/Base/Toggle';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { BlockHeader } from '../BlockHeader';
import { fetchPlaces, flyTo } from '../flightSearch';
import { PlaceTile } from '../PlaceTile';
import { Strip } from '../Strip';
import { useSection } from '../useSection';

const groups = [
  { type: 'domestic', label: 'flight.title.domestic' },
  { type: 'inter', label: 'flight.title.inter' },
];

type Props = { stores: RootStore; locale: string; style?: StyleProp<ViewStyle> };

/** Places to fly to, in the country or abroad; a press fills in the flight search. */
export const PopularFlightBlock = memo(function PopularFlightBlock({ stores, locale, style }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const places = useSection(fetchPlaces, locale);
  const [chosen, setChosen] = useState<string>();
  if (!places?.length) return null;

  const offered = groups.filter(({ type }) => places.some((place) => place.type === type));
  const selected = chosen ?? offered[0]?.type;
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
        {places.map(
          ({ type, title, subTitle, image = '', data }, index) =>
            type === selected && (
              <PlaceTile
                key={String(index)}
                picture={image}
                title={title}
                subTitle={subTitle}
                onPress={data && (() => flyTo(data, stores))}
              />
            ),
        )}
      </Strip>
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  band: { marginTop: 16, paddingTop: 16, paddingBottom: 8, backgroundColor: background.whiteOverlay },
  groups: { flexDirection: 'row', gap: 8, marginTop: 8, marginBottom: 12, marginHorizontal: 16 },
  group: { height: 32 },
}));
