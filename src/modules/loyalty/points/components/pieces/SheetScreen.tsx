/*
 * Arranges a screen as a raised content sheet with a separate bar for the footer. The footer
 * stands beside the sheet and not in it, so it is not part of the sheet's content.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { NAVBAR_HEIGHT } from '@/core/constants';

/** A screen under a floating header: a white sheet, and a bar at its foot. */
export function SheetScreen({ footer, children }: { footer: ReactNode; children: ReactNode }) {
  return (
    <SafeAreaWrapperContent noneFocus={['bottom']}>
      <ContainerShadow style={styles.sheet}>{children}</ContainerShadow>
      <FixBottomView>{footer}</FixBottomView>
    </SafeAreaWrapperContent>
  );
}

/**
 * The header floats and takes no room in the layout, so the sheet leaves it by a margin: a header
 * of 56 puts the sheet at 60.
 */
const styles = StyleSheet.create({ sheet: { marginTop: NAVBAR_HEIGHT + 4, paddingTop: 16 } });
