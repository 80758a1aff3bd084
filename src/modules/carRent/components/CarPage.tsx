/*
 * Frames the pages of the car flow: an optional progress bar on top, a scrolling sheet in the
 * middle and an optional footer below. The footer lies outside the scroll view, so it does not
 * move with the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { carSteps } from '../models/booking/carSteps';
import { useCarStyles } from './useCarStyles';

type Props = {
  /** The current booking step, counted from 0. */
  step?: number;
  /** Stays in place under the page. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A page that scrolls on a white sheet. */
export function CarPage({ step, footer, children }: Props) {
  // The step is compared with undefined because 0, the first step, must still show the bar. With a
  // footer the scroll view leaves out its bottom inset, so the footer has to make that room
  // itself.
  const car = useCarStyles();
  return (
    <View style={car.screen}>
      {step !== undefined && <ProgressSteps steps={carSteps} currentStep={step} />}
      <ContainerShadow style={styles.sheet}>
        <ScrollViewWapper showsVerticalScrollIndicator={false} tabIndex={0} useInsetBottom={!footer}>
          <View style={styles.body}>{children}</View>
        </ScrollViewWapper>
      </ContainerShadow>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 0, overflow: 'hidden' },
  body: { gap: 20, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 20, paddingBottom: 24 },
});
