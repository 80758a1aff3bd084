import { memo } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import type { ChannelImage } from '../models/ChannelImage';

type Props = { width: number; height: number; icon?: ChannelImage; style?: StyleProp<ImageStyle> };

/** A picture of the content service, drawn or photographed; nothing when there is none. */
export const ImagesAll = memo(function ImagesAll({ width, height, icon, style }: Props) {
  if (!icon?.url || !icon.ext) return null;
  if (icon.ext === '.svg') return <SVGBase uri={icon.url} width={width} height={height} style={style} />;
  return <Image source={{ uri: icon.url }} resizeMode="contain" style={[{ width, height }, style]} />;
});
