import genMatrix from 'react-native-qrcode-svg/src/genMatrix';

/** The cells of a QR code, 1 for a dark one; it can be read although a fifth of its width is covered in the middle. */
export function qrCells(value: string): readonly number[][] {
  try {
    return genMatrix(value, 'H');
  } catch {
    return []; // no text, or too much of it
  }
}
