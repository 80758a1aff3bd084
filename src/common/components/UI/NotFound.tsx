/*
 * Shows a centred picture with up to two lines of text under it. Without props it speaks of
 * hotels; other searches pass their own picture and texts.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** The picture, and its size. */
  xml?: string;
  /**
   * Width and height fall back to 154 separately, so a picture that is not square needs both.
   */
  width?: number;
  height?: number;
  /** The two lines: those of the hotels when absent, none when empty. */
  head?: string;
  body?: string;
  style?: StyleProp<ViewStyle>;
};

/** Stands where a search has found nothing. */
export function NotFound(props: Props) {
  const { t } = useTranslation();
  const { xml = ImageManager.v2.commons.search_hotel, width = 154, height = 154, style } = props;
  // Defaults replace only `undefined`. An empty string therefore survives to the checks below,
  // which drop its line; this is how a caller shows the picture alone.
  const { head = t('hotel.page.notFound.head'), body = t('hotel.page.notFound.body') } = props;
  return (
    <View style={[styles.block, style]}>
      <SVGBase xml={xml} width={width} height={height} />
      {!!head && (
        <TextStyled centered weight="semibold" size="small" color="textPlaceholder">
          {head}
        </TextStyled>
      )}
      {!!body && (
        <TextStyled centered size="extraSmall" color="textPlaceholder">
          {body}
        </TextStyled>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'center', marginTop: 40 } });
