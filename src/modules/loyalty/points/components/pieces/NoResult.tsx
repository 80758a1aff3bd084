/*
 * Shows a picture, a title and a fixed subtitle, centred in a block at least half as high as the
 * screen. The height is a minimum, so long translated texts can still make the block grow.
 */
import { StyleSheet, View } from 'react-native';
import { EmptySVG } from '@/common/assets/icons/pictures';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { CM } from '@/common/components/Base/theme/CM';
import { useTranslation } from '@/core/locale/useTranslation';

/** Stands in for an empty list of offers or redeemed items. */
export function NoResult({ title = 'kudora.redeem.no.result.title' }: { title?: string }) {
  // The title is a label key and is translated here, so callers pass the key and not finished
  // text. The minimum height is worked out on each render: a screen of 800 gives 400.
  const { t } = useTranslation();
  return (
    <View style={[styles.block, { minHeight: CM.screenHeight() / 2 }]}>
      <SVGBase xml={EmptySVG} />
      <TextStyled centered weight="bold" size="small">
        {t(title)}
      </TextStyled>
      <TextStyled centered size="extraSmall" color="textBody">
        {t('kudora.redeem.no.result.subtitle')}
      </TextStyled>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
});
