import { create } from 'qrcode';

/** The cells of a QR code, 1 for a dark one; it can be read although a fifth of its width is covered in the middle. */
export function qrCells(value: string): readonly number[][] {
  try {
    const { size, data } = create(value, { errorCorrectionLevel: 'H' }).modules;
    return Array.from({ length: size }, (_, row) => [...data.slice(row * size, (row + 1) * size)]);
  } catch {
    return []; // no text, or too much of it
  }
}
