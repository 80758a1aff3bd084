import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ImageContain } from '@/common/components/Base/ImageContain';
import { SVGBase } from '@/common/components/Base/SVGBase';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';

/** The picture above the title. A quiet panel keeps its place while it loads, and stands in for one that never comes. */
export function ConsentPicture() {
  const styles = useStyles();
  const [isLoaded, setLoaded] = useState(false);
  return (
    <View style={styles.place}>
      {!isLoaded && (
        <View style={styles.panel}>
          <SVGBase xml={ImageManager.v2.icon32.earth_illus} width={64} height={64} />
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
  place: { minHeight: 180, marginTop: 8, justifyContent: 'center' },
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: background.whiteOverlay,
  },
}));
