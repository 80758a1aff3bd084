/*
 * Draws a picture over the whole of its box and, while its price is above 0, a veil with a badge
 * on top. The badge has two halves side by side: the price in points, and a call to use them now.
 * The isSmall flag changes the icon, the text sizes and the edge that the badge hangs from. Once a
 * price has become 0, the next render shows the bare picture.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { session } from '@/core/session';
import { wholePoints } from '../../points/models/pointsWording';
import type { WallpaperItem } from '../Album';

/** Fills its box. One that is still to be paid for lies under a veil, with its price. */
export function PricedPicture({ wallpaper, isSmall }: { wallpaper: WallpaperItem; isSmall?: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { pending } = useTheme().color.icon;
  // Edge of the square icon, passed as both width and height.
  const side = isSmall ? 24 : 32;
  // The call is always two lines, joined by a line break. Only a small badge in English is set 2
  // below the theme's size; a large one, or a small one in another language, subtracts 0 and keeps
  // it.
  const call = { fontSize: FontManager.bage - (isSmall && session.locale === 'en' ? 2 : 0) };
  return (
    <>
      <CachedImage source={{ uri: wallpaper.image.url }} resizeMode="cover" style={styles.picture} />
      {wallpaper.redeem_point > 0 && (
        <View style={styles.veil}>
          <Row style={[styles.badge, isSmall ? styles.low : styles.high]}>
            <Row style={styles.price}>
              <SVGBase xml={ImageManager.v2.icon32.Bonus_Fill_32px} width={side} height={side} color={pending} />
              <TextStyled
                centered
                weight="bold"
                size={isSmall ? 'bage' : 'textSmall'}
                color="textWhite"
                numberOfLines={2}
                style={styles.figure}
              >
                {t('item.redeem.thumbnail.points', { points: wholePoints(wallpaper.redeem_point) })}
              </TextStyled>
            </Row>
            <View style={styles.call}>
              <TextStyled centered weight="bold" color="textButton" style={call}>
                {`${t('item.redeem.thumbnail.use.text')}\n${t('item.redeem.thumbnail.now.text')}`}
              </TextStyled>
            </View>
          </Row>
        </View>
      )}
    </>
  );
}

/**
 * The picture and the veil take their size from the parent, so whoever uses them must give the box
 * a height. The badge is placed inside the veil, 24 from the top when large and 20 from the bottom
 * when small. Its price half may shrink within the 95% limit, while the call half keeps its width.
 */
const useStyles = themedStyles(({ background, button }) => ({
  picture: { width: '100%', height: '100%' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: background.overlay },
  badge: {
    position: 'absolute',
    left: 0,
    maxWidth: '95%',
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    overflow: 'hidden',
  },
  high: { top: 24 },
  low: { bottom: 20 },
  price: { flexShrink: 1, alignItems: 'center', gap: 4, padding: 6, backgroundColor: button.primaryNormal },
  figure: { flexShrink: 1 },
  call: { justifyContent: 'center', paddingHorizontal: 8, backgroundColor: '#E3F1FF' },
}));
