/*
 * Draws a centred column with a picture, a title and a message that tell that a search found no
 * flights. It has no state and offers no action.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * `style` changes the column. `textStyle` is put on the title and the message alike, after their
 * own styles, so a colour or size given here replaces both.
 */
type Props = { style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** Stands in for flights that were not found. */
export function NotFoundSearch({ style, textStyle }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={[styles.column, style]}>
      <SVGBase xml={ImageManager.v2.icon64.Flight_64px_Unavailable} width={64} height={64} />
      <Text weight="bold" centered style={[styles.title, textStyle]}>
        {t('flight.search.result.not.found.title')}
      </Text>
      <Text centered style={[styles.message, textStyle]}>
        {t('flight.search.result.not.found.message')}
      </Text>
    </View>
  );
}

/**
 * `flex: 1` centres the column where the parent has height to spare, and the padding of 64 keeps
 * space around it where it has not. `maxWidth` makes the message wrap early on wide screens.
 */
const useStyles = themedStyles(({ typography }) => ({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, paddingVertical: 64 },
  title: { marginTop: 8, fontSize: FontManager.small, color: typography.textPrimary },
  message: { maxWidth: 300, fontSize: FontManager.textSmall, color: typography.textBody },
}));
