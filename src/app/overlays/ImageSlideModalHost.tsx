/*
 * Draws the content held by ModalStore in a darkened full-screen window while visibleImageModal is
 * set, and nothing otherwise. The close button, the window's own close request and the
 * accessibility escape all run one function, which writes to the store; the observer then redraws
 * without the window.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalWindow } from '@/common/components/Base/sheets/ModalWindow';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';

/** Pictures over the whole screen; only the close button, the back key and Escape close them. */
export const ImageSlideModalHost = observer(function ImageSlideModalHost() {
  const { ModalStore } = useStores();
  const { t } = useTranslation();
  // This return has to stay below the hooks, as React needs the same hooks called on each render.
  if (!ModalStore.visibleImageModal) return null;
  // The index goes back to 0 along with hiding: pictures left at index 3 would otherwise hand that
  // 3 to the next ones.
  const close = () => {
    ModalStore.setVisible('imageSlide', false);
    ModalStore.indexCurrent = 0;
  };
  return (
    <ModalWindow label={t('common.pictures')} onRequestClose={close}>
      <View onAccessibilityEscape={close} style={styles.screen}>
        <Touchable accessibilityLabel={t('common.close')} hitSlop={16} onPress={close} style={styles.close}>
          <SVGBase xml={ImageManager.icon16.close} color={ColorManager.white} width={16} height={16} />
        </Touchable>
        <View style={styles.content}>{ModalStore.childrenComponent}</View>
      </View>
    </ModalWindow>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'rgba(0,0,0,0.8)' },
  close: { alignSelf: 'flex-end', marginTop: 48, paddingHorizontal: 32 },
  content: { flex: 1, justifyContent: 'center' },
});
