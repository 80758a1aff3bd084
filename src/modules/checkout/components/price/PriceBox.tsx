/*
 * Draws its children as one rounded block with even gaps. A missing or empty caption adds no
 * title, and so no gap above the first line.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** Lines of a price list that belong together. */
export function PriceBox({ caption, children }: { caption?: string; children: ReactNode }) {
  return (
    <View style={useStyles().box}>
      {!!caption && <Title type="normal" text={caption} />}
      {children}
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  box: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: background.whiteOverlay },
}));
