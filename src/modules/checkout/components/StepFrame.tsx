import type { ReactNode } from 'react';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { useInsets } from '@/common/functions/hook/useInsets';
import { NAVBAR_HEIGHT } from '@/core/constants';

type Props = {
  /** Label keys, and the index of the one that this is. */
  steps?: readonly string[];
  currentStep?: number;
  /** Stays in place below the sheet: the price bar, and the sheets that it opens. */
  footer?: ReactNode;
  /** The stack's header is transparent: its room is kept free. */
  isUnderHeader?: boolean;
  children: ReactNode;
};

/** A screen of the booking: a white sheet that scrolls between the steps and the price bar. */
export function StepFrame({ steps, currentStep, footer, isUnderHeader, children }: Props) {
  const styles = useStyles();
  const { top } = useInsets();
  const room = isUnderHeader && { paddingTop: top + NAVBAR_HEIGHT };
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={[styles.screen, room]}>
      {steps && <ProgressSteps steps={steps} currentStep={currentStep} />}
      <ContainerShadow style={styles.sheet}>
        <KeyboardAwareScrollViewWapper
          extraScrollHeight={90}
          tabIndex={0}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          <MainLayout style={styles.body}>{children}</MainLayout>
        </KeyboardAwareScrollViewWapper>
      </ContainerShadow>
      {footer}
    </SafeAreaWrapper>
  );
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  sheet: { paddingTop: 0, overflow: 'hidden' },
  body: { gap: 20, paddingTop: 20 },
}));
