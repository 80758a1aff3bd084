/*
 * A round frame that shows the photo at address or, when that is absent or empty, the placeholder
 * markup. The whole square is one button with one spoken name, and the component keeps no state:
 * onPress leaves the choice of a photo to the parent, which passes the address in. The badge lies
 * beside the frame in the tree, not in it, because the frame clips what sticks out.
 */
import { Image, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { CameraBadge } from '@/common/components/UI/gallery/CameraBadge';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** The address of the chosen photo on this phone. */
  address?: string;
  /** Markup of the picture that stands for it. */
  placeholder: string;
  onPress: () => void;
};

export function ProfilePhoto({ address, placeholder, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Touchable accessibilityLabel={t('member.update.account.photo')} onPress={onPress} style={styles.whole}>
      <View style={styles.frame}>
        {address ? (
          <Image source={{ uri: address }} style={styles.photo} />
        ) : (
          <SVGBase xml={placeholder} width={48} height={42} />
        )}
      </View>
      <View style={styles.camera}>
        <CameraBadge />
      </View>
    </Touchable>
  );
}

/**
 * Also sets the rounding: 88 / 2 = 44 makes the square frame a circle.
 */
const SIZE = 88;

const useStyles = themedStyles(({ background, dividers }) => ({
  whole: { alignSelf: 'center', width: SIZE, height: SIZE, marginVertical: 8 },
  frame: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
    backgroundColor: background.whiteOverlay,
  },
  photo: { width: '100%', height: '100%' },
  camera: { position: 'absolute', right: -6, bottom: -4 },
}));
