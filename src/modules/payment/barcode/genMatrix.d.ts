/** The drawing part of the package is not used: it is JSX in plain script files, which test bundlers refuse. */
declare module 'react-native-qrcode-svg/src/genMatrix' {
  /** The rows of a code, 1 for a dark cell. Throws for a text that no code can hold. */
  export default function genMatrix(value: string, errorCorrectionLevel: 'L' | 'M' | 'Q' | 'H'): readonly number[][];
}
