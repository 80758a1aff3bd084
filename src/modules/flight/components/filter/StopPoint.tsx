/*
 * Draws a choice as a pressable row: a check box, then a coloured tag beside a title, with a
 * subtitle under them. The component shows what it is given and reports presses; whether it is
 * selected is decided by the caller.
 */
import { Pressable, View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Tag } from '@/common/components/Base/Tag';
import { Text } from '@/common/components/Base/Text';
import { fingersOnly } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = { tagText: string; titleText: string; subTitleText: string; selected: boolean; onPress: () => void };

/** An airport to stop at. */
export function StopPoint({ tagText, titleText, subTitleText, selected, onPress }: Props) {
  const styles = useStyles();
  // The box is labelled with the subtitle, so that text must name the choice on its own. StopTab
  // passes the code as the tag, the country as the title and the airport's name as the subtitle.
  return (
    <Pressable {...fingersOnly} onPress={onPress} style={styles.row}>
      <CheckBox value={selected} onPress={onPress} accessibilityLabel={subTitleText} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Tag text={tagText} weight="semibold" style={styles.tag} textStyle={styles.tagText} />
          <Text style={styles.country}>{titleText}</Text>
        </View>
        <Text style={styles.name}>{subTitleText}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The tag's border and background share one colour, so it looks solid; change them together.
 */
const useStyles = themedStyles(({ button, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: { paddingHorizontal: 8, borderColor: button.primaryNormal, backgroundColor: button.primaryNormal },
  tagText: { fontSize: FontManager.textSmall, color: typography.textWhite },
  country: { flexShrink: 1, fontSize: FontManager.textSmall, color: typography.textPrimary },
  name: { fontSize: FontManager.extraSmall, color: typography.textBody },
}));
