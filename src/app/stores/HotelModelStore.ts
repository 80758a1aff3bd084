import { makeAutoObservable, observableRef } from 'mobx';
import type { ReactNode } from 'react';
import type { RootStore } from '../RootStore';

type ModalKind = 'fromTop' | 'center' | 'imageSlide' | 'fromBottom';
export type SlidePicture = { readonly imageUrl: string; readonly textWatermark?: string };

/**
 * The four modal hosts over the main flow. To open one, set `childrenComponent` first (and for the picture slider
 * `ImageArray` and `indexCurrent`), then call `setVisible`.
 */
export class HotelModelStore {
  visibleFromTopModal = false;
  visibleFromBottomModal = false;
  visibleCenterModal = false;
  visibleImageModal = false;
  /** The screen that opened the from-top host opens it again whenever it regains focus. */
  constVisible = false;
  ImageArray: readonly SlidePicture[] = [];
  indexCurrent = 0;
  childrenComponent?: ReactNode;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, childrenComponent: false, ImageArray: observableRef });
  }

  setVisible(kind: ModalKind, visible: boolean): void {
    if (kind === 'fromTop') this.visibleFromTopModal = visible;
    else if (kind === 'center') this.visibleCenterModal = visible;
    else if (kind === 'imageSlide') this.visibleImageModal = visible;
    else if (kind === 'fromBottom') this.visibleFromBottomModal = visible;
  }
}
