import { makeAutoObservable, observableRef } from 'mobx';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { find_package } from '../../models/ActivityPackage';
import type { OperationDate } from '../../models/OperationDate';
import type { ActivitiesRootStore } from '../ActivitiesRootStore';
import { ModalController } from './ModalController';
import { ProductTypeStore } from './ProductTypeStore';

/** The activity that is open, from which a booking starts. */
export class ActivitiesDetailStore {
  currentTabIndex = 0;
  id?: string = undefined;
  /** Replaced whenever the calendar has loaded more days of a package. */
  data?: ActivityDetail = undefined;
  dataOperationDateBase: readonly OperationDate[] = [];
  packageId?: string = undefined;
  packageName?: string = undefined;

  readonly modalController = new ModalController();
  readonly productTypeStore = new ProductTypeStore();

  /** The detail as it was handed in. */
  private opened?: ActivityDetail = undefined;

  constructor(readonly activitiesRootStore: ActivitiesRootStore) {
    makeAutoObservable<this, 'opened'>(this, {
      activitiesRootStore: false,
      modalController: false,
      productTypeStore: false,
      opened: false,
      data: observableRef,
      dataOperationDateBase: observableRef,
    });
  }

  get detailData(): ActivityDetail | undefined {
    return this.data;
  }
  get activitiesId(): string | undefined {
    return this.id;
  }

  /** Holds a screen's activity, unless it does already: the days that the calendar has added then stay. */
  hold(detail: ActivityDetail): void {
    if (this.opened === detail) return;
    this.initData(detail.activityId, detail);
    this.productTypeStore.setDetail({
      includes: detail.contentOf('included'),
      excludes: detail.contentOf('excluded'),
      tripPlanner: detail.contentOf('highligths').map((text) => ({ time: '', text })),
    });
  }

  initData(id: string, data: ActivityDetail, packageId?: string): void {
    this.id = id;
    this.data = data;
    this.opened = data;
    if (!packageId) return;
    this.setPackageId(packageId);
    this.productTypeStore.setSelectPackageId(packageId);
  }

  onChangeTab(index: number): void {
    this.currentTabIndex = index;
  }
  setPackageId(packageId: string): void {
    this.packageId = packageId;
    this.packageName = find_package(this.data?.packages, packageId)?.packageName;
  }
  setDataOperationDateBase(days: readonly OperationDate[]): void {
    this.dataOperationDateBase = days;
  }
  /** Takes days that are read already and days as the service sent them alike. */
  setDetailData(packageId: string, operationDates: readonly unknown[]): void {
    this.data = this.data?.withOperationDates(packageId, operationDates);
  }
}
