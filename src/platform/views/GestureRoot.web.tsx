import { View } from 'react-native';

/** A browser needs no root for drags, and its first screen none of their kit. */
export const GestureRoot = View;
