import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** The call did not get through, which does not mean that nothing flies. */
  hasFailed?: boolean;
  /** Says what is missing, when that is not a list of flights. */
  title?: string;
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** In place of flights that were not found, or of anything about them that did not load. */
export function NotFoundSearch({ hasFailed, title, onRetry, style, textStyle }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const texts = hasFailed ? 'flight.search.result.failed' : 'flight.search.result.not.found';
  return (
    <View style={[styles.column, style]}>
      <SVGBase xml={ImageManager.v2.icon64.Flight_64px_Unavailable} width={64} height={64} />
      <Text weight="bold" centered style={[styles.title, textStyle]}>
        {title ?? t(`${texts}.title`)}
      </Text>
      <Text centered style={[styles.message, textStyle]}>
        {t(`${texts}.message`)}
      </Text>
      {onRetry && (
        <Button
          type="outline"
          size="medium"
          text={t('flight.search.result.failed.again')}
          onPress={onRetry}
          containerStyle={styles.again}
        />
      )}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, paddingVertical: 64 },
  title: { marginTop: 8, fontSize: FontManager.small, color: typography.textPrimary },
  message: { maxWidth: 300, fontSize: FontManager.textSmall, color: typography.textBody },
  again: { marginTop: 16 },
}));
