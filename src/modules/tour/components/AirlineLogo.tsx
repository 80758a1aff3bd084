/*
 * Draws an airline's logo, scaled to fit whole into a box of the caller's size.
 */
import { View } from 'react-native';
import { RemotePicture } from '@/platform/views/RemotePicture';
import type { TourAirline } from '../models/TourAirline';

type Props = { airline?: TourAirline; width: number; height: number };

/** Keeps its room for a tour without an airline. */
export function AirlineLogo({ airline, ...size }: Props) {
  // It is the logo that is tested, so an airline known by name alone gets the empty box too.
  if (!airline?.airlineLogo) return <View style={size} />;
  const { airlineLogo: uri, airlineName } = airline;
  return <RemotePicture uri={uri} accessibilityLabel={airlineName} resizeMode="contain" style={size} />;
}
