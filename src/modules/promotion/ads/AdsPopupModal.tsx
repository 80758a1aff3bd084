/*
 * Draws the advertisement that the app store holds, as a Lottie animation or a picture, in a modal
 * that slides over the screen. The popup manager fills contentAds first and raises adsPopup after
 * its delay; this component reads both. A swipe, a press on the backdrop, the close button and a
 * followed link all end in the same step, which lowers the flag.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { ImageManager } from '@/common/assets/ImageManager';
import { ImageContain } from '@/common/components/Base/pictures/ImageContain';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { SlidingModal } from '@/common/components/Base/sheets/SlidingModal';
import { useTurn } from '@/common/components/Base/sheets/useTurn';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { later, once } from '@/common/functions/later';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { LottiePlayer } from '@/platform/views/LottiePlayer';
import type { AdsPopup } from './AdsPopup';

/**
 * A type-only import is erased at build time, so taking the props from the player does not load
 * it.
 */
type PlayerProps = ComponentProps<typeof LottiePlayer>;

// The player is heavy, and this file loads at the start.
const Player = later<PlayerProps>(
  once(async () => (await import('@/platform/views/LottiePlayer')).LottiePlayer),
  () => null,
);

function Advertisement({ popup: { animation, image } }: { popup: AdsPopup }) {
  // The animation gets a square as wide as the screen. The picture gets padding instead: a width
  // of 400 gives (400 - 100) / 2 = 150.
  const width = CM.screenWidth();
  if (!animation) return <ImageContain uri={image} paddingVertical={(width - 100) / 2} />;
  return (
    <View style={{ width, height: width }}>
      <Player animation={animation as PlayerProps['animation']} onReady={() => {}} />
    </View>
  );
}

/** The advertisement over a screen. */
export const AdsPopupModal = observer(function AdsPopupModal({ appStore }: { appStore: RootStore['AppStore'] }) {
  const { t } = useTranslation();
  const { contentAds: popup } = appStore;
  const isShown = useTurn(appStore.adsPopup);
  // Lowers the flag alone. The advertisement stays in contentAds, so there is still something to
  // draw while the modal goes away.
  const close = () => {
    appStore.adsPopup = false;
  };
  // Closes first, so that the modal does not stay over the place the link opens. Without a
  // deeplink the press is disabled and this does not run.
  const follow = ({ deeplink }: AdsPopup) => {
    close();
    void DeeplinkManager.parse(deeplink);
  };
  return (
    <SlidingModal
      visible={isShown}
      swipeDirection="down"
      label={t('ads.popup.title')}
      swipeThreshold={50}
      backdropColor="black"
      backdropOpacity={0.75}
      onSwipeComplete={close}
      onBackdropPress={close}
      style={styles.centre}
    >
      {popup && (
        <View style={styles.content}>
          <Touchable accessibilityLabel={t('ads.popup.label')} disabled={!popup.deeplink} onPress={() => follow(popup)}>
            <Advertisement popup={popup} />
          </Touchable>
          <Touchable accessibilityLabel={t('common.close')} hitSlop={8} onPress={close}>
            <SVGBase xml={ImageManager.v2.icon32.Close_32px} color={ColorManager.white} />
          </Touchable>
        </View>
      )}
    </SlidingModal>
  );
});

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  content: { alignSelf: 'center', alignItems: 'center', gap: 16 },
});
