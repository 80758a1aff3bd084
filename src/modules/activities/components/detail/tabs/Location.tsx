/*
 * Shows where an activity takes place as a block of icon cards, followed by plain lists of
 * starting points, end points and stops on the route. The cards come from genLocation, the lists
 * straight from detail.places. A card gets a map button only if its entry has map data.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTranslation } from '@/core/locale/useTranslation';
import { links } from '@/platform/links/links';
import type { ActivityDetail } from '../../../models/ActivityDetail';
import { genLocation, type LocationEntry, mapLink, renderPointOfInterestItem } from '../../../models/locationEntries';
import { plainText } from '../../../models/plainText';
import { Overlay } from '../../Overlay';
import { Block, BlockLines } from './Block';

/** Where an activity takes place, starts and ends. */
export const Location = memo(function Location({ detail }: { detail: ActivityDetail }) {
  const { t } = useTranslation();
  const entries = genLocation(detail);
  // The cards decide for the whole tab: without any, the starts, ends and route are left out too,
  // even if detail.places has some.
  if (entries.length === 0) return null;
  const { startingPoints, endPoints, routes } = detail.places;
  // Flattens each starting point to its country followed by its pickup instructions: Thailand with
  // two instructions gives three lines, "Thailand,", "- first" and "- second". A point without a
  // country gives just its instructions.
  const starts = startingPoints.flatMap(({ country, pickupInstructions }) => [
    ...(country ? [`${country},`] : []),
    ...pickupInstructions.map((line) => `- ${plainText(line)}`),
  ]);
  return (
    <>
      <Block title={t('activity.location.title')}>
        {entries.map((entry, place) => (
          <LocationItem key={String(place)} entry={entry} />
        ))}
      </Block>
      <Block title={t('activity.starting.points.title')}>
        <BlockLines lines={starts} />
      </Block>
      <Block title={t('activity.end.point.title')}>
        <BlockLines lines={endPoints.map((line) => `- ${line}`)} />
      </Block>
      <Block title={t('activity.itinerary.title')}>
        <BlockLines lines={routes.map(renderPointOfInterestItem)} />
      </Block>
    </>
  );
});

const { Location_Fill_16px, Clock_16px } = ImageManager.v2.icon16;
/**
 * Addresses and landmarks share the pin, opening hours get the clock. A type that is not a key
 * here looks up as undefined, so a new kind of entry needs a line of its own.
 */
const icons = new Map([
  ['ADDRESS', Location_Fill_16px],
  ['LANDMARK', Location_Fill_16px],
  ['OPENING', Clock_16px],
]);

/**
 * The detail is used three times: as the grey second line, in the spoken name of the map button,
 * which tells apart several buttons with the same visible word, and with map to build the link.
 * The press does not wait for the link to open.
 */
function LocationItem({ entry: { title, locationType, detail, map } }: { entry: LocationEntry }) {
  const { t } = useTranslation();
  return (
    <Overlay style={styles.board}>
      <SVGBase xml={icons.get(locationType)} width={16} height={16} style={styles.icon} />
      <View style={styles.words}>
        <TextStyled weight="bold" size="extraBage">
          {title}
        </TextStyled>
        <TextStyled weight="bold" size="extraBage" color="textDisable">
          {detail}
        </TextStyled>
      </View>
      {map && (
        <Touchable
          accessibilityLabel={`${t('car.rental.Map')}, ${detail}`}
          hitSlop={8}
          onPress={() => void links.open(mapLink(detail, map))}
          style={styles.map}
        >
          <SVGBase xml={ImageManager.v2.icon32.map_illus} width={32} height={32} />
          <TextStyled underline size="extraBage" color="textTextLink">
            {t('car.rental.Map')}
          </TextStyled>
        </Touchable>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  board: { flexDirection: 'row', gap: 4, padding: 12 },
  icon: { marginTop: 1 },
  words: { flex: 1 },
  map: { alignItems: 'center', marginLeft: 8 },
});
