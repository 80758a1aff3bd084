/*
 * Serves a catalogue that maps picture keys to addresses and sizes, joining the entries below with
 * those of the hotel pages.
 */
import { hotelPageImages } from '../hotel/pageContent.ts';
import type { PictureKind } from '../pictures/drawings.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import type { Table } from './table.ts';

/**
 * Read by position, so width comes before height.
 */
type Image = readonly [key: string, kind: PictureKind, name: string, width: number, height: number];

/** The picture catalogue: every entry is a vector picture. */
const images: readonly Image[] = [
  ['payment.image.save.logo.wnd', 'brand', 'wendora', 200, 48],
  ['payment.icon.thaiqr', 'payment', 'thaiqr', 280, 105],
  ['payment.icon.thaiqrLog', 'payment', 'thaiqr-mark', 60, 60],
  ['hotel.facility.default', 'icon', 'check-circle-outline', 20, 20],
  ...hotelPageImages,
];

/**
 * The size goes into the address and also beside it, so the app can know the proportions before
 * the picture loads.
 */
const record = (world: World, [key, kind, name, width, height]: Image) => ({
  key,
  image: {
    data: { attributes: { ext: '.svg', url: pictureUrl(world, kind, name, { width, height }), width, height } },
  },
});

/**
 * Addresses are built for each request, because they depend on the world.
 */
export const imageTables: Record<string, Table> = {
  'app-images': (world) => images.map((image) => record(world, image)),
};
