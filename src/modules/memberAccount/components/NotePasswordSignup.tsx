/*
 * Shows one translated note on a tinted, rounded ground. It holds no state; the caller's style
 * comes after the box's own, so a passed padding of 8 wins over the 16 here and the rest of the
 * box stays.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTranslation } from '@/core/locale/useTranslation';

/** What a new password must hold. */
export function NotePasswordSignup({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.box, style]}>
      <TextStyled size="textSmall" color="textBody">
        {t('member.signup.password.note')}
      </TextStyled>
    </View>
  );
}

const styles = StyleSheet.create({ box: { padding: 16, borderRadius: 16, backgroundColor: ColorManager.neutral5 } });
