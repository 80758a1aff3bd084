import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';

type Props = {
  /** The fields, one below the other. */
  children: ReactNode;
  /** What stays at the foot of the screen. */
  buttons: ReactNode;
};

/** A form: fields that scroll, above buttons that stay in place. */
export const FormPage = ({ children, buttons }: Props) => (
  <>
    <KeyboardAwareScrollViewWapper
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
    >
      <MainLayout style={styles.fields}>{children}</MainLayout>
    </KeyboardAwareScrollViewWapper>
    <FixBottomView>
      {/* Fields report when they are left: a touch here leaves them, also while the button is disabled. */}
      <View onTouchStart={Keyboard.dismiss}>{buttons}</View>
    </FixBottomView>
  </>
);

const styles = StyleSheet.create({ scroll: { flex: 1 }, fields: { gap: 16, paddingTop: 8 } });
