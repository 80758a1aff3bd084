/*
 * Fills the modal store with a slider and its pictures, then makes it visible; it uses no hook, so
 * it can be called outside components.
 */
import { runInAction } from 'mobx';
import type { SlidePicture } from '@/app/stores/HotelModelStore';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { ModalImageSlider } from '@/common/components/UI/gallery/ModalImageSlider';
import { rootStore } from '@/core/rootStore';

/** Opens the pictures over the whole screen. */
export function showPictures(pictures: readonly SlidePicture[], first = 0): void {
  const { ModalStore } = rootStore();
  // One action, so observers react after all the changes, and the slider mounts with its pictures
  // and start index in place.
  runInAction(() => {
    ModalStore.childrenComponent = (
      <MainLayout>
        <ModalImageSlider />
      </MainLayout>
    );
    ModalStore.ImageArray = pictures;
    ModalStore.indexCurrent = first;
    ModalStore.setVisible('imageSlide', true);
  });
}
