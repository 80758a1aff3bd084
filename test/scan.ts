/*
 * Paints a grid of cells as an RGBA picture in memory and has ZXing read it back, so that a test
 * can check a drawn code by its text.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { prepareZXingModule, type ReadInputBarcodeFormat, readBarcodes } from 'zxing-wasm/reader';

/**
 * Read from disk so that no download is needed; the copy gives a buffer with exactly the file's
 * bytes.
 */
const wasm = readFileSync(createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm'));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });

/** What a scanner reads in rows of cells, 1 for a dark one. */
export async function scan(cells: readonly (readonly number[])[], format: ReadInputBarcodeFormat) {
  const [zoom, margin] = [3, 12];
  // Sizes in pixels: 21 cells make 21 * 3 + 2 * 12 = 87, with a white edge four cells wide.
  const [width, height] = [cells[0]?.length ?? 0, cells.length].map((size) => size * zoom + 2 * margin) as [
    number,
    number,
  ];
  const data = new Uint8ClampedArray(width * height * 4).fill(255);
  for (let y = margin; y < height - margin; y++)
    for (let x = margin; x < width - margin; x++)
      if (cells[Math.floor((y - margin) / zoom)]?.[Math.floor((x - margin) / zoom)])
        data.fill(0, (y * width + x) * 4, (y * width + x) * 4 + 3);
  const [found] = await readBarcodes({ data, width, height, colorSpace: 'srgb' } as ImageData, { formats: [format] });
  return found?.text;
}
