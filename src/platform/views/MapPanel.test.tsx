/*
 * Draws the map under different settings and reads from its first tile where the ground comes
 * from; an address for tiles goes before the one for services.
 */
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';

test.each([
  ['', '', '/tiles/'],
  ['https://services.example.test', '', 'https://services.example.test/tiles/'],
  ['https://services.example.test', 'https://maps.example.test/{z}-{x}-{y}', 'https://maps.example.test/'],
])('the ground of a map whose services are at "%s" and whose tiles at "%s"', async (services, tiles, from) => {
  // Each case loads the map's modules afresh, after its settings are in place, so none keeps the
  // addresses of the case before.
  vi.resetModules();
  vi.stubEnv('EXPO_PUBLIC_SERVICES_URL', services);
  vi.stubEnv('EXPO_PUBLIC_MAP_TILES', tiles);
  const { MapPanel } = await import('./MapPanel');
  const region = { latitude: 13.75, longitude: 100.5, latitudeDelta: 0.1, longitudeDelta: 0.1 };
  const { container } = render(<MapPanel initialRegion={region} markers={[]} />);
  const tile = container.querySelector('img.leaflet-tile');
  expect(tile?.getAttribute('src')?.replace(/\d.*/, '')).toBe(from);
});
