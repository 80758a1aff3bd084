/*
 * Lays out the photo, a camera badge over its bottom right corner and a one-line name, with the
 * caller's children under the name. It holds no state of its own: address and names come in as
 * props, and a press on the photo or on the badge is passed to the same onChangePhoto. What
 * happens with a new photo is therefore the caller's concern.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { CameraBadge } from '@/common/components/UI/gallery/CameraBadge';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import { isVisible } from '../../models/FieldRow';

type Props = {
  /** The address of the photo, or of the picture that stands for it. */
  photo: string;
  firstname: string;
  lastname: string;
  onChangePhoto: () => void;
  /** Stands below the name. */
  children?: ReactNode;
};

/** A person's photo with a camera on its corner, and the name beside it. */
export function ProfileHeader({ photo, firstname, lastname, onChangePhoto, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The two names are shortened separately, each with the limit 10, and joined by a space
  // afterwards, so a long first name does not use up the room of the last name. numberOfLines then
  // keeps the result to one line on narrow screens.
  return (
    <View style={styles.header}>
      <View>
        <Touchable
          accessibilityLabel={t('account.profile.photo')}
          disabled={!isVisible('profile.photo')}
          onPress={onChangePhoto}
          style={styles.frame}
        >
          <CachedImage source={{ uri: photo }} resizeMode="cover" style={styles.photo} />
        </Touchable>
        <Touchable
          accessibilityLabel={t('account.profile.photo.change')}
          hitSlop={8}
          onPress={onChangePhoto}
          style={styles.badge}
        >
          <CameraBadge />
        </Touchable>
      </View>
      <View style={styles.beside}>
        <Text weight="bold" numberOfLines={1} style={styles.name}>
          {[firstname, lastname].map((name) => TextFormatUtil.renderShortName(name, 10)).join(' ')}
        </Text>
        {children}
      </View>
    </View>
  );
}

/**
 * Shared by the frame and the image, so that the picture fills the frame exactly; change the size
 * here and both follow.
 */
const PHOTO = { width: 88, height: 88 };

/**
 * The frame needs `overflow: 'hidden'` for its rounded corners to clip the square picture.
 * `beside` takes the width left after the photo and the gap, which gives the name's maxWidth
 * something to be measured against.
 */
const useStyles = themedStyles(({ background }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: { ...PHOTO, overflow: 'hidden', borderRadius: 32, backgroundColor: background.disabled },
  photo: PHOTO,
  badge: { position: 'absolute', right: 0, bottom: 0 },
  beside: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { maxWidth: '100%' },
}));
