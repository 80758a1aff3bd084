import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormGuide } from '@/common/components/Base/inputs/FormGuide';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';

type Props = {
  /** The fields, one below the other. */
  children: ReactNode;
  /** What stays at the foot of the screen. */
  buttons: ReactNode;
  /** It was sent, and something was missing. */
  isTried?: boolean;
};

/** A form: fields that scroll, above buttons that stay in place. */
export const FormPage = ({ children, buttons, isTried }: Props) => (
  <FormGuide isTried={isTried}>
    <KeyboardAwareScrollViewWapper
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
    >
      <MainLayout style={styles.fields}>{children}</MainLayout>
    </KeyboardAwareScrollViewWapper>
    <FixBottomView>{buttons}</FixBottomView>
  </FormGuide>
);

const styles = StyleSheet.create({ scroll: { flex: 1 }, fields: { gap: 16, paddingTop: 8 } });
