import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ImageContain } from '@/common/components/Base/pictures/ImageContain';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';

/** Height by width, about as the picture has it, so that the text below does not jump. */
const SHAPE = 0.58;

/** The picture above the title. A quiet panel keeps its place while it loads, and stands in for one that never comes. */
export function ConsentPicture() {
  const styles = useStyles();
  const [isLoaded, setLoaded] = useState(false);
  return (
    <View style={[styles.place, { minHeight: CM.getScreenWidthWithMainPadding() * SHAPE }]}>
      {!isLoaded && (
        <View style={styles.panel}>
          <SVGBase xml={ImageManager.v2.icon32.security_illus} width={64} height={64} />
        </View>
      )}
      <ImageContain
        uri={ImageManager.image.consent.header}
        paddingVertical={MAIN_PADDINGBOTTOM}
        onLoad={() => setLoaded(true)}
      />
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  place: { marginTop: 8, justifyContent: 'center' },
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: background.whiteOverlay,
  },
}));
