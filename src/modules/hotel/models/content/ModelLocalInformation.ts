/*
 * Reads the landmarks and nearby places around a hotel. Each place has its distance turned into
 * metres once, when it is read, and carries a function that gives it in a chosen unit. Places are
 * gathered in groups by type, apart from the landmark highlights, which are a flat list. Both
 * parts fall back on their own lists for their flags, while the outer flag has no such fallback.
 */
import { Fields } from '@/core/network/Fields';
import { distanceIn } from './distanceIn';
import { readList } from './readList';

function place(fields: Fields) {
  const given = { distance: fields.number('distance'), unit: fields.text('unit') };
  // A unit starting with `kilometers` counts 1000 and any other counts as metres: 2 kilometers
  // gives 2000, 500 metre stays 500.
  const metres = given.distance * (given.unit.startsWith('kilometers') ? 1000 : 1);
  return {
    ...given,
    locationName: fields.text('locationName'),
    type: fields.text('type'),
    // Closes over `metres` and `given`; being a function, it is lost if the place is turned into
    // JSON.
    getUnitApp: (unitId: string) => distanceIn(unitId, metres, given),
  };
}

const placeGroup = (fields: Fields) => ({
  /** The label of its title. */
  type: `hotel.nearbyTransportation.type.${fields.text('typeId')}`,
  imageId: `hotel.nearbyTransportation.images.type.${fields.text('typeId')}`,
  itemPlaces: readList(fields, 'itemsPlace', place),
});

/**
 * `highlights` decides only visibility and `all` only the detail flag; swapping them would still
 * compile.
 */
const flags = (fields: Fields, highlights: readonly unknown[], all: readonly unknown[]) => ({
  isVisible: fields.flag('isVisible', highlights.length > 0),
  isSeeDetail: fields.flag('isSeeDetail', all.length > 0),
});

function landmarksInfo(fields: Fields) {
  const landmarksHighlights = readList(fields, 'landmarksHighlights', place);
  const landmarks = readList(fields, 'landmarks', placeGroup);
  return { landmarksHighlights, landmarks, ...flags(fields, landmarksHighlights, landmarks) };
}

function nearbyPlacesInfo(fields: Fields) {
  const nearbyPlacesHighlights = readList(fields, 'nearbyPlacesHighlights', placeGroup);
  const nearbyPlaces = readList(fields, 'nearbyPlaces', placeGroup);
  return { nearbyPlacesHighlights, nearbyPlaces, ...flags(fields, nearbyPlacesHighlights, nearbyPlaces) };
}

export type NearbyPlace = Readonly<ReturnType<typeof place>>;
export type PlaceGroup = Readonly<ReturnType<typeof placeGroup>>;

/** What lies around a hotel. */
export class ModelLocalInformation {
  readonly landmarksInfo: Readonly<ReturnType<typeof landmarksInfo>>;
  readonly nearbyPlacesInfo: Readonly<ReturnType<typeof nearbyPlacesInfo>>;
  readonly isSeeDetail: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.landmarksInfo = landmarksInfo(fields.record('landmarksInfo'));
    this.nearbyPlacesInfo = nearbyPlacesInfo(fields.record('nearbyPlacesInfo'));
    this.isSeeDetail = fields.flag('isSeeDetail');
  }
}
