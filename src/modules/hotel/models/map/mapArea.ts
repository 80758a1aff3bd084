import type { MapPoint, MapRegion } from '@/platform/views/MapPanel.types';

export interface Box {
  readonly northEast: MapPoint;
  readonly southWest: MapPoint;
}

/** A box under the service's names, in which "Right" is the western edge and "Left" the eastern. */
export interface SearchArea {
  readonly bottomRightLat: number;
  readonly bottomRightLon: number;
  readonly topLeftLat: number;
  readonly topLeftLon: number;
  readonly zoomLevel: number;
}

const START_METRES = 7000;
const METRES_PER_DEGREE = 111_320;

/** What the map opens on: seven kilometres from side to side. */
export function startRegion({ latitude, longitude }: MapPoint, width: number, height: number): MapRegion {
  const longitudeDelta = START_METRES / (METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180));
  return { latitude, longitude, longitudeDelta, latitudeDelta: (longitudeDelta * height) / width };
}

/** A little less than the region: a marker on the very edge would be cut. */
export const boxOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): Box => ({
  northEast: { latitude: latitude + 0.47 * latitudeDelta, longitude: longitude + 0.47 * longitudeDelta },
  southWest: { latitude: latitude - 0.4 * latitudeDelta, longitude: longitude - 0.4 * longitudeDelta },
});

export function searchArea(region: MapRegion, screenWidth: number): SearchArea {
  const { northEast, southWest } = boxOf(region);
  return {
    bottomRightLat: southWest.latitude,
    bottomRightLon: southWest.longitude,
    topLeftLat: northEast.latitude,
    topLeftLon: northEast.longitude,
    zoomLevel: Math.log2((360 * screenWidth) / 256 / region.longitudeDelta) + 1,
  };
}

const heightOf = ({ northEast, southWest }: Box) => northEast.latitude - southWest.latitude;
const widthOf = ({ northEast, southWest }: Box) => northEast.longitude - southWest.longitude;

/** Whether the map has moved by more than `share` of what it shows, or was zoomed far out. */
export const hasMovedFar = (box: Box, before: Box, share: number): boolean =>
  Math.abs(box.northEast.latitude - before.northEast.latitude) > share * heightOf(box) ||
  Math.abs(box.northEast.longitude - before.northEast.longitude) > share * widthOf(box) ||
  widthOf(box) > heightOf(before);
