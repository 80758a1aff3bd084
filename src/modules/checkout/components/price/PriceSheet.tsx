/*
 * Shows a price list in a bottom sheet: a title on top, the scrolling prices in the middle and a
 * footer that stays in view below them. The owner decides when it is visible and has to react to
 * `onClose`, as the sheet keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Title } from '@/common/components/Base/Title';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  visible: boolean;
  onClose: () => void;
  title: string;
  footer: ReactNode;
  /** The greatest height of the prices. */
  maxHeight?: number;
  children: ReactNode;
};

/** A sheet of prices that scroll above their total. */
export function PriceSheet({ visible, onClose, title, footer, maxHeight, children }: Props) {
  const styles = useStyles();
  return (
    <ModalBottom visible={visible} onClose={onClose}>
      <Title type="normal" text={title} style={styles.header} />
      <ScrollViewWapper
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={[styles.scroll, { maxHeight }]}
        tabIndex={0}
        contentContainerStyle={styles.body}
      >
        {children}
      </ScrollViewWapper>
      <View style={styles.foot}>{footer}</View>
    </ModalBottom>
  );
}

/**
 * `scroll` does not grow, so a short list leaves no empty space above the footer; it may shrink,
 * so a long one scrolls instead of pushing the footer out. Without a `maxHeight` that shrinking is
 * its one limit here.
 */
const useStyles = themedStyles(({ background }) => ({
  header: { padding: 16, paddingBottom: 8 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  foot: { backgroundColor: background.white, ...shadows.sheet },
}));
