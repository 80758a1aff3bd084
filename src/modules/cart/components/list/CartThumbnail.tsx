/*
 * Shows a square of fixed size with the remote picture in it, or an icon when the address is empty
 * or has failed to load. The one piece of state is the address that failed, and comparing it with
 * the current one decides what is drawn.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { RemotePicture } from '@/platform/views/RemotePicture';
import { PRODUCTS, type Product } from '../../models/PRODUCTS';

type Props = { uri: string; product: Product; isDisable: boolean };

/** An item's picture, or its product's icon where there is none or it does not load. */
export function CartThumbnail({ uri, product, isDisable }: Props) {
  const styles = useStyles();
  const { disable } = useTheme().color.icon;
  // Holds an address and not a flag, so when the row is given another `uri` the two differ and the
  // new picture is tried, with nothing to reset.
  const [failed, setFailed] = useState('');
  const { icon } = AppMenuConfigManager.getProductConfig(product === PRODUCTS.Car_Rental ? 'CarRental' : product);
  // A product without a configured icon gets the cart drawing from the app's own images.
  const source = icon ? { uri: icon } : { xml: ImageManager.v2.icon16.Cart_16px };
  return (
    <View style={[styles.box, isDisable && styles.faded]}>
      {uri && uri !== failed ? (
        <RemotePicture uri={uri} onError={() => setFailed(uri)} style={styles.picture} />
      ) : (
        <SVGBase {...source} width={32} height={32} color={disable} />
      )}
    </View>
  );
}

/**
 * With `pointerEvents` at `none` a touch on the picture falls through to the card around it.
 */
const useStyles = themedStyles(({ background }) => ({
  box: {
    width: 90,
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    pointerEvents: 'none',
    backgroundColor: background.whiteOverlay,
  },
  faded: { opacity: 0.7 },
  picture: { width: '100%', height: '100%' },
}));
