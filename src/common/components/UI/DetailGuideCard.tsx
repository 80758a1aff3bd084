/*
 * Shows the configured sign-in picture as a rounded banner that can be pressed. The address comes
 * from the configuration at each render, and a missing or empty one leaves no banner and no space.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageContain } from '@/common/components/Base/pictures/ImageContain';
import { Touchable } from '@/common/components/Base/Touchable';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The banner that invites to sign in; nothing while no picture is configured. */
export function DetailGuideCard({ onPress, style }: Props) {
  const { t } = useTranslation();
  const uri = ConfigurationManager.get('promotion.sigin.banner.image');
  // Must stay below the hooks, which have to run in the same order at every render.
  if (!uri) return null;
  return (
    <View style={[styles.card, style]}>
      <Touchable onPress={onPress} accessibilityLabel={t('common.signin.banner')}>
        <ImageContain uri={uri} paddingVertical={MAIN_PADDINGHORIZONTAL_LR} />
      </Touchable>
    </View>
  );
}

/**
 * Without the hidden overflow the picture's square corners would cover the rounded ones.
 */
const styles = StyleSheet.create({ card: { borderRadius: 12, overflow: 'hidden' } });
