import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormGuide } from '@/common/components/Base/inputs/FormGuide';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';

type Props = {
  /** One below the other. */
  children?: ReactNode;
  /** What stays at the foot of the screen. */
  buttons?: ReactNode;
};

/** The frame of the settings' screens: a white sheet that scrolls below the header. */
export const SheetPage = ({ children, buttons }: Props) => (
  <AccountPage>
    <FormGuide>
      <ContainerShadow style={styles.sheet}>
        <KeyboardAwareScrollViewWapper
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          useInsetBottom={!buttons}
          tabIndex={0}
        >
          <MainLayout style={styles.content}>{children}</MainLayout>
        </KeyboardAwareScrollViewWapper>
      </ContainerShadow>
      {!!buttons && <FixBottomView wrapperStyle={styles.buttons}>{buttons}</FixBottomView>}
    </FormGuide>
  </AccountPage>
);

const styles = StyleSheet.create({
  // The cards' shadows need room above them, inside what scrolls.
  sheet: { paddingTop: 12 },
  content: { gap: 12, paddingTop: 12 },
  buttons: { gap: 12 },
});
