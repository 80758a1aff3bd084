/*
 * Shows the message of StickyStore as a coloured band while the store says it is visible. The host
 * decides nothing about how long that lasts: it reads the store, passes the message on to be
 * announced, and on a tap sets visible to false.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';

/** Draws the toast over the upper part of every screen. */
export const StickyToastHost = observer(function StickyToastHost() {
  const { StickyStore } = useStores();
  const { visible, message, iconCommon } = StickyStore;
  const styles = useStyles();
  // Called before the early return, as a hook must be, and given undefined while the toast is
  // hidden.
  useAnnouncedOnPhone(visible ? message : undefined);
  if (!visible) return null;
  // The icon needs both success and an icon name. The !! turns an empty message into false,
  // because React Native does not accept a bare string outside a Text.
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <Pressable
        role="alert"
        focusable={false}
        onPress={() => {
          StickyStore.visible = false;
        }}
        style={[styles.band, { backgroundColor: StickyStore.getColor() }]}
      >
        {StickyStore.success && iconCommon && (
          <SVGBase
            xml={ImageManager.v2.icon32[iconCommon]}
            color={StickyStore.iconCommonColor}
            width={32}
            height={32}
          />
        )}
        {!!message && (
          <Text weight="semibold" style={styles.message}>
            {message}
          </Text>
        )}
      </Pressable>
    </View>
  );
});

/**
 * The layer spans the full width while the band keeps 16 free on either side. Through box-none,
 * touches in those margins reach the screen below.
 */
const useStyles = themedStyles(({ typography }) => ({
  layer: { position: 'absolute', top: NAVBAR_HEIGHT, right: 0, left: 0 },
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 16, padding: 14, borderRadius: 8 },
  message: { flex: 1, fontSize: FontManager.textSmall, color: typography.textWhite },
}));
