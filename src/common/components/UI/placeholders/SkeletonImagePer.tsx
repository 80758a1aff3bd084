import { StyleSheet } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { SkeletonComponent } from './SkeletonComponent';

/** Covers the box of a picture that is on its way. */
export const SkeletonImagePer = () => (
  <SkeletonComponent width={CM.getScreenWidthWithMainPadding()} style={StyleSheet.absoluteFill} />
);
