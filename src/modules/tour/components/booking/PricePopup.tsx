/*
 * Puts its children into a popup that scrolls when they are taller than the room. `visible` and
 * `onClose` go straight on to `Popup`, so the opener keeps the state.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Popup } from '@/common/components/UI/Popup';

type Props = { visible: boolean; onClose: () => void; children: ReactNode };

/** Holds `PriceDetails` in the middle of the screen. */
export const PricePopup = ({ children, ...popup }: Props) => (
  <Popup {...popup}>
    <ScrollViewWapper tabIndex={0} contentContainerStyle={styles.content}>
      {children}
    </ScrollViewWapper>
  </Popup>
);

/**
 * The padding belongs to the content and scrolls with it.
 */
const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 12 } });
