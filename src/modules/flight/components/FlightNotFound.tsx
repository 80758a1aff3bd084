import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** Of the picture: half the width of the screen when absent. */
  width?: number;
  height?: number;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Stands where there is nothing to list. */
export function FlightNotFound({ width, height, text, textStyle, style }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const half = CM.screenWidth() / 2;
  return (
    <View style={[styles.block, style]}>
      <SVGBase xml={ImageManager.v2.commons.no_searching} width={width ?? half} height={height ?? half} />
      <Text centered style={[styles.text, textStyle]}>
        {text ?? t('flight.common.not.found.title')}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  block: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  text: { fontSize: FontManager.textSmall, color: typography.textBody },
}));
