/*
 * Wraps a screen's content in a safe-area container that fills the free height, takes its white
 * from the theme, and gets `top` and `bottom` as its `noneFocus` edges.
 */
import type { ReactNode } from 'react';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** The white ground of a screen below a header. */
export function AccountPage({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      {children}
    </SafeAreaWrapper>
  );
}

const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
