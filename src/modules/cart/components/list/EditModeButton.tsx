/*
 * Switches the cart's edit mode from the header, as an icon while it is off and as a text while it
 * is on. Both flags it reads belong to the shared cart store, and as an observer it redraws when
 * they change. A press only toggles the store; the selection bar reads the same flag and follows
 * by itself.
 */
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonRight } from '@/common/components/Base/navbar';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';

/** Leads into the edit mode and out of it, at the right edge of the cart's header. */
export const EditModeButton = observer(function EditModeButton() {
  const cart = useStores().CartGlobalStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const onPress = () => cart.onToggleEditMode();
  // The early return must stay below the hooks, since React needs the same hooks in the same order
  // at each drawing.
  if (!cart.isListed) return null;
  if (!cart.isEditing) {
    const label = t('cart.button.edit.mode.text');
    return <ButtonRight items={[{ icon: ImageManager.v2.icon20.Edit_20px, active: true, label, onPress }]} />;
  }
  return (
    <Touchable onPress={onPress} style={styles.done}>
      <Text weight="semibold" style={styles.text}>
        {t('flight.button.done')}
      </Text>
    </Touchable>
  );
});

/**
 * Placed absolutely, the text takes no room from the rest of the header, whatever its length in a
 * language.
 */
const useStyles = themedStyles(({ typography }) => ({
  done: { position: 'absolute', right: 0, height: 44, justifyContent: 'center', paddingHorizontal: 16 },
  text: { fontSize: FontManager.textSmall, color: typography.textTextLink },
}));
