/*
 * Draws the links that lead from the consent gate to the text of each policy. The caller passes
 * the list and gets the pressed policy's type back through onPress, so navigation and loading stay
 * with the screen.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { Policy } from '../managers/TermPolicyManager';

type Props = { policies: readonly Policy[]; onPress: (type: string) => void };

/** One link a policy, to read it before accepting. */
export function PolicyLinks({ policies, onPress }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  // With no policies nothing is drawn, not even the box with its margins. The return stands after
  // both hooks, since React needs the same hooks on each render and the list may be filled later.
  if (!policies.length) return null;
  return (
    <View style={styles.box}>
      {policies.map(({ key, type, name }) => (
        <Touchable key={key} accessibilityRole="link" onPress={() => onPress(type)} style={styles.link}>
          <Text underline style={styles.name}>
            {name}
          </Text>
          <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} color={icon.fillPrimary} />
        </Touchable>
      ))}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  box: {
    marginTop: 12,
    marginBottom: 4,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: ColorManager.neutral5,
  },
  link: { minHeight: 44, paddingVertical: 6, flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, color: typography.textButton },
}));
