import { makeAutoObservable, observableRef } from 'mobx';
import type { ActivityDetail } from '../../models/ActivityDetail';
import type { ActivitiesRootStore } from '../ActivitiesRootStore';
import { ModalController } from './ModalController';
import { ProductTypeStore } from './ProductTypeStore';

/** The state of the screen that shows what was booked. It is apart, so that a booking under way is left as it is. */
export class ActivitiesDetailReadOnlyStore {
  currentTabIndex = 0;
  id?: string = undefined;
  data?: ActivityDetail = undefined;

  readonly modalController = new ModalController();
  readonly productTypeStore = new ProductTypeStore();

  constructor(readonly activitiesRootStore: ActivitiesRootStore) {
    makeAutoObservable(this, {
      activitiesRootStore: false,
      modalController: false,
      productTypeStore: false,
      data: observableRef,
    });
  }

  get detailData(): ActivityDetail | undefined {
    return this.data;
  }
  get activitiesId(): string | undefined {
    return this.id;
  }

  initData(id: string, data: ActivityDetail): void {
    this.id = id;
    this.data = data;
  }
  onChangeTab(index: number): void {
    this.currentTabIndex = index;
  }
}
