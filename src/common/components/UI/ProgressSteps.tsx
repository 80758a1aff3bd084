import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { FontManager } from '@/common/components/Base/FontManager';
import { SVGBase } from '@/common/components/Base/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/themedStyles';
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
  const labels = steps.map((step) => t(typeof step === 'string' ? step : step.label));
  const state = (index: number) => (index < currentStep ? 'done' : index === currentStep ? 'current' : 'later');
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={labels.length}
      aria-valuenow={Math.min(Math.max(currentStep + 1, 0), labels.length)}
      aria-valuetext={labels[currentStep]}
      style={[styles.container, containerStyle]}
    >
      <View style={styles.boxes}>
        {labels.flatMap((label, index) => [
          index > 0 && (
            <View
              key={`${label} line`}
              style={[
                styles.line,
                { width: `${(100 * LINES) / (labels.length - 1)}%` },
                index <= currentStep && styles.lineDone,
              ]}
            />
          ),
          <View key={label} style={[styles.box, styles[state(index)]]}>
            {index < currentStep ? (
              <SVGBase xml={ImageManager.commons.selected} width={9} height={8} />
            ) : (
              <Text weight="semibold" style={[styles.number, styles[`${state(index)}Text`]]}>
                {index + 1}
              </Text>
            )}
          </View>,
        ])}
      </View>
      <View style={styles.labels}>
        {labels.map((label, index) => (
          <View key={label} style={styles.label}>
            <Text weight="semibold" centered style={[styles.labelText, styles[`${state(index)}Text`]]}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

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
