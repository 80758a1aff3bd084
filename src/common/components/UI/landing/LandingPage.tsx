import { useIsFocused } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { ParallaxScrollView } from '@/common/components/Base/layout/ParallaxScrollView';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { CarouselGallery } from './CarouselGallery';
import { Indicator } from './Indicator';
import { Navbar } from './Navbar';

type Banner = { readonly pic: { readonly url: string } };

type Props = {
  gallery: readonly Banner[];
  onBack: () => void;
  headerHeight?: number;
  stickyHeaderHeight?: number;
  /** See `ParallaxScrollView`; when absent the pictures go with the page. */
  scrollSpeed?: number;
  onChangeHeaderVisibility?: (isVisible: boolean) => void;
  /** What stands on the sheet, which has room at its top and bottom but none at its sides. */
  children?: ReactNode;
};

/** The sheet covers so much of the pictures. */
const OVERLAP = 28;

/** The first screen of a product: turning pictures, a back button over them, and a sheet for the search form. */
export function LandingPage(props: Props) {
  const { gallery, onBack, headerHeight = 270, stickyHeaderHeight = 100, scrollSpeed = 1, ...more } = props;
  const { onChangeHeaderVisibility, children } = more;
  const { fillPrimary } = useTheme().color.icon;
  const { bottom } = useInsets();
  const styles = useStyles();
  return (
    <ParallaxScrollView
      headerHeight={headerHeight}
      stickyHeaderHeight={stickyHeaderHeight}
      scrollSpeed={scrollSpeed}
      onChangeHeaderVisibility={onChangeHeaderVisibility}
      bounces={false}
      header={<Banners gallery={gallery} height={headerHeight} />}
      renderFixedHeader={(isVisible) => (
        <Navbar onBackward={onBack} backwardIconColor={isVisible ? undefined : fillPrimary} isOpaque={!isVisible} />
      )}
    >
      <View style={[styles.sheet, { paddingBottom: bottom + 16 }]}>{children}</View>
    </ParallaxScrollView>
  );
}

const Banners = memo(function Banners({ gallery, height }: { gallery: readonly Banner[]; height: number }) {
  const styles = useStyles();
  return (
    <CarouselGallery
      data={gallery}
      height={height}
      autoplay={useIsFocused()}
      renderItem={({ item }) => (
        <View style={styles.slide}>
          <CachedImage source={{ uri: item.pic.url }} resizeMode="cover" style={styles.slide} />
        </View>
      )}
      indicatorComponent={(total, index) =>
        total > 1 && <Indicator total={total} index={index} style={styles.indicator} />
      }
      carouselGalleryContainerStyle={styles.banners}
    />
  );
});

const useStyles = themedStyles(({ background, icon }) => ({
  // Without pictures the white arrow must still be seen.
  banners: { backgroundColor: icon.fillPrimary },
  slide: { width: '100%', height: '100%' },
  indicator: { position: 'absolute', right: 24, bottom: OVERLAP + 12 },
  sheet: {
    flexGrow: 1,
    marginTop: -OVERLAP,
    paddingTop: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: background.white,
  },
}));
