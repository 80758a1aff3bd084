/*
 * Lays out one list line, with an icon at the left and text that wraps beside it. The icon's size
 * is set after its own props are spread, so it is 16 by 16 whatever the source says.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { TextStyled } from '@/common/components/Base/TextStyled';
import type { IconSource } from './HotelImageManager';
import { HotelSectionIcon, WrapIcon } from './HotelSectionIcon';

export const TICK = 'default.v2.icon16.Check_16px';

/**
 * Leaving out `icon`, or passing undefined, gives the check mark.
 */
type Props = { icon?: IconSource; children: ReactNode; style?: StyleProp<ViewStyle> };

/** A line of a list, after its icon or a check mark. */
export const IconLine = ({ icon = { xml: ImageManager.v2.icon16.check_small_16px }, children, style }: Props) => (
  <View style={[styles.row, style]}>
    <WrapIcon>
      <HotelSectionIcon {...icon} width={16} height={16} />
    </WrapIcon>
    <TextStyled size="extraBage" style={styles.text}>
      {children}
    </TextStyled>
  </View>
);

/**
 * `flexShrink` lets long text wrap within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', maxWidth: '100%' },
  text: { flexShrink: 1, lineHeight: 18 },
});
