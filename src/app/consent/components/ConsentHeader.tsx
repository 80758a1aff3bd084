/*
 * Draws a row with the logo on the left and, once a language is known, a button with its flag and
 * name on the right. The press goes straight to the parent, which decides what opens.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * Without a language only the logo is drawn, and onPress cannot be reached.
 */
type Props = { language?: { icon: string; text: string }; onPress: () => void };

/** The logo, and the language in use with the way to another one. */
export function ConsentHeader({ language, onPress }: Props) {
  // The translated words go into the label read aloud, followed by the language's name, as in
  // "Language Selection: ไทย".
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <SVGBase xml={ImageManager.v2.commons.logo_horizontal_main} />
      {language && (
        <Touchable
          onPress={onPress}
          accessibilityLabel={`${t('Language Selection')}: ${language.text}`}
          hitSlop={8}
          style={styles.language}
        >
          <CachedImage source={{ uri: language.icon }} resizeMode="cover" style={styles.flag} />
          <Text weight="semibold">{language.text}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The flag has a fixed 4:3 box; with cover, a picture of another shape is cropped, not squeezed.
 */
const useStyles = themedStyles(() => ({
  row: { height: 42, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  language: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  flag: { width: 24, height: 18, borderRadius: 2 },
}));
