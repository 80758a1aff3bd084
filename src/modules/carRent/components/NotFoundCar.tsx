/*
 * Wraps the shared not-found block with car rental's own picture and wording, each of which a
 * caller can replace.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { NotFoundBlock } from '@/modules/checkout/components/NotFoundBlock';

type Props = {
  width?: number;
  height?: number;
  xml?: string;
  text?: string;
  subtext?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Stands where there is no place, car or booking to show. */
export function NotFoundCar({ width = 170, height = 126, xml, text, subtext, textStyle, style }: Props) {
  // The fallbacks use `??`, so an empty string from the caller is kept and hides the default
  // wording. The caller's style comes last and wins over the zero gap.
  const { t } = useTranslation();
  return (
    <NotFoundBlock
      width={width}
      height={height}
      textStyle={textStyle}
      picture={xml ?? ImageManager.v2.commons.no_results_car}
      heading={text ?? t('carRenta.car.Notfound.text')}
      text={subtext ?? t('carRenta.car.Notfound.subtext')}
      style={[styles.block, style]}
    />
  );
}

const styles = StyleSheet.create({ block: { gap: 0 } });
