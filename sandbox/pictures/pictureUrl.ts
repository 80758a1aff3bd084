import type { World } from '../world.ts';
import type { PictureKind } from './drawings.ts';

export interface PictureOptions {
  /** Points; the picture fills any frame, so the shape matters more than the size. */
  readonly width?: number;
  readonly height?: number;
  /** Whatever else its drawing reads: `title`, `text`, `color` ... */
  readonly [text: string]: string | number | undefined;
}

/**
 * The address of a drawn picture: pictureUrl(world, 'place', 'krabi-beach', { width: 600, height: 300 }).
 * The same name always gives the same picture; words in it choose the scene.
 */
export function pictureUrl(
  world: Pick<World, 'origin'>,
  kind: PictureKind,
  name: string,
  { width = 600, height = 400, ...texts }: PictureOptions = {},
): string {
  const query = new URLSearchParams();
  for (const [key, value] of Object.entries(texts)) if (value !== undefined) query.set(key, String(value));
  const path = `/pictures/${kind}/${width}x${height}/${encodeURIComponent(name)}.svg`;
  return world.origin + path + (query.size ? `?${query}` : '');
}
