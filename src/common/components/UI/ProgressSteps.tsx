/*
 * Draws numbered boxes joined by lines, with a label under each box. Every step is first given a
 * state by comparing its index with `currentStep`, and that state picks the styles of box, number
 * and label. To screen readers the whole is one progress bar, whose value is kept between 0 and
 * the number of steps.
 */
import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** Label keys, or texts as they are. */
  steps: readonly (string | { readonly label: string })[];
  /** Counted from 0. Beyond the last step all are done; -1 marks none. */
  currentStep?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** How much of the row all lines take together. */
const LINES = 198 / 390;

/** Where in a booking the traveller is. */
export function ProgressSteps({ steps, currentStep = 0, containerStyle }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  // With three steps and `currentStep` 1 the states are done, current, later. The line before box
  // 2 is coloured, since 2 <= 1 + 1, and the one before box 3 is not. A `currentStep` of 7 makes
  // all done and reports 3; -1 makes all later and reports 0.
  const shown = steps.map((step, index) => ({
    key: String(index),
    number: index + 1,
    label: t(typeof step === 'string' ? step : step.label),
    state: index < currentStep ? ('done' as const) : index === currentStep ? ('current' as const) : ('later' as const),
  }));
  // The share is split over the gaps: three steps have two lines of about 25.4% each. A single
  // step would divide by zero, but then no line is drawn and the width goes unused.
  const line = [styles.line, { width: `${(100 * LINES) / (shown.length - 1)}%` as const }];
  return (
    <View
      accessible={shown.length > 0}
      accessibilityRole="progressbar"
      accessibilityLabel={t('common.steps')}
      aria-valuemin={0}
      aria-valuemax={shown.length}
      aria-valuenow={Math.min(Math.max(currentStep + 1, 0), shown.length)}
      aria-valuetext={shown[currentStep]?.label}
      style={[styles.container, containerStyle]}
    >
      <View style={styles.boxes}>
        {shown.map(({ key, number, state }) => (
          <Fragment key={key}>
            {number > 1 && <View style={[line, number <= currentStep + 1 && styles.lineDone]} />}
            <View style={[styles.box, styles[state]]}>
              {state === 'done' ? (
                <SVGBase xml={ImageManager.commons.selected} width={9} height={8} />
              ) : (
                <Text weight="semibold" style={[styles.number, styles[`${state}Text`]]}>
                  {number}
                </Text>
              )}
            </View>
          </Fragment>
        ))}
      </View>
      <View style={styles.labels}>
        {shown.map(({ key, label, state }) => (
          <View key={key} style={styles.label}>
            <Text weight="semibold" centered style={[styles.labelText, styles[`${state}Text`]]}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The names `done`, `current` and `later`, and the same with `Text` added, are looked up from a
 * step's state, so rename them together. Boxes and labels lie in separate rows and meet only by
 * arithmetic: in a container 390 wide, 362 remain, so three boxes stand about 92 + 8 + 20 = 120
 * apart, and the labels 362 / 3, nearly 121. Changing the box size, line margins or `LINES` shifts
 * the boxes away from their labels.
 */
const useStyles = themedStyles(({ icon, typography }) => ({
  container: { paddingTop: 8, paddingBottom: 4, paddingHorizontal: 14 },
  boxes: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  done: { backgroundColor: typography.textComplete },
  current: { borderWidth: 1, borderColor: icon.fillPrimary },
  later: { borderWidth: 1, borderColor: icon.disable },
  line: { height: 1, marginHorizontal: 4, borderRadius: 1, backgroundColor: icon.disable },
  lineDone: { backgroundColor: icon.complete },
  number: { marginVertical: 0, fontSize: FontManager.extraSmall, lineHeight: 17 },
  labels: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 4 },
  label: { flex: 1, marginHorizontal: 2 },
  labelText: { fontSize: FontManager.extraSmall },
  doneText: { color: typography.textComplete },
  currentText: { color: typography.textButton },
  laterText: { color: typography.textDisable },
}));
