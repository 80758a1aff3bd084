/*
 * Draws a text in a padded box with round corners; the text is shown as given, so callers
 * translate it first and may choose another colour.
 */
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';

/** An explanation on a grey ground. */
export const NoteBox = ({ text, color = 'textBody' }: { text: string; color?: string }) => (
  <View style={styles.box}>
    <TextStyled size="textSmall" color={color}>
      {text}
    </TextStyled>
  </View>
);

const styles = StyleSheet.create({ box: { padding: 16, borderRadius: 12, backgroundColor: ColorManager.neutral5 } });
