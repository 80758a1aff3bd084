/*
 * Shows a hotel's location as a small map strip with the address under it. The pin is not a map
 * marker: it is drawn in a layer over the map, whose region is centred on the hotel, so pin and
 * map agree only through the sizes in the styles. Pressing the pin or its label calls onOpenMap
 * from useMaps.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { MapPanel } from '@/platform/views/MapPanel';
import { useMaps } from '../../hook/useMaps';
import type { ModelContentHotelInfo } from '../../models/content/ModelHotelContent';
import { IconLine } from '../sections/IconLine';
import { type Loading, Section } from './Section';

/**
 * Size of the visible region in degrees; 0.01 of latitude is about 1.1 km.
 */
const SPAN = { latitudeDelta: 0.01, longitudeDelta: 0.01 };
const PIN = 25;

/** Where the hotel is: a still map with its pin in the middle, and its address. */
export const Places = memo(function Places({ hotel, isLoad }: Loading & { hotel: ModelContentHotelInfo }) {
  const { lat, long } = hotel.locationPoint;
  const { onOpenMap } = useMaps({ lat, long, locationName: hotel.hotelName });
  const { t } = useTranslation();
  const styles = useStyles();
  const xml = ImageManager.v2.icon16.Location_Fill_16px;
  // Stands after the hooks so that they run on loading renders too.
  if (isLoad) return null;
  // Compares with undefined because 0 is a valid latitude or longitude and a truthiness test would
  // drop it. With either one missing, the map is left out and the address still shows.
  return (
    <Section title={t('hotel.content.header.places')}>
      {lat !== undefined && long !== undefined && (
        <View style={styles.map}>
          <MapPanel isStill initialRegion={{ latitude: lat, longitude: long, ...SPAN }} markers={[]} />
          <View pointerEvents="box-none" style={styles.overMap}>
            <Touchable hitSlop={12} onPress={onOpenMap} style={styles.marker}>
              <SVGBase xml={xml} width={PIN} height={PIN} color="#FA7361" />
              <View style={styles.pill}>
                <TextStyled underline color="textButton" style={styles.pillText}>
                  {t('hotel.button.see.map')}
                </TextStyled>
              </View>
            </Touchable>
          </View>
        </View>
      )}
      <IconLine icon={{ xml }}>{hotel.hotelAddress}</IconLine>
    </Section>
  );
});

const HEIGHT = 80;

/**
 * The top padding is 80 / 2 - 25 = 15, so the pin spans 15 to 40 and its lower edge meets the
 * middle of the map, where the hotel is. HEIGHT and PIN can change freely as long as this sum uses
 * both.
 */
const useStyles = themedStyles(({ background }) => ({
  map: { height: HEIGHT, marginBottom: 12, overflow: 'hidden', borderRadius: 12 },
  overMap: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingTop: HEIGHT / 2 - PIN },
  marker: { alignItems: 'center', gap: 2 },
  pill: { paddingHorizontal: 8, borderRadius: 99, backgroundColor: background.white },
  pillText: { fontSize: 12 },
}));
