import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Paging } from '@/core/state/Paging';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarPriceManager } from '../../managers/CarPriceManager';
import type { CarSearchResult } from '../../models/results/CarSearchResult';
import type { CarSeracheModels } from '../../models/results/CarSeracheModels';
import type { CarListQuery } from '../../models/search/CarSearchCriteria';

async function fetchPage(query: CarListQuery, page: number) {
  const result = await CarAPIManager.getSerach(query, page);
  return { result, items: result.modelList, hasMore: page < result.totalPage };
}

/** The cars of the search under its filter, page by page. */
export class CarListUIStore {
  /** The search button was pressed, and no reply has come since. */
  firstTime = true;
  /** How many models the search itself found, whatever was filtered later. */
  modelCountFT = -1;
  currencyCode?: string = undefined;
  private firstPage?: CarSearchResult = undefined;
  private readonly paging = new Paging<CarListQuery, CarSeracheModels, Awaited<ReturnType<typeof fetchPage>>>(
    fetchPage,
    ({ listKey }) => listKey,
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'firstPage' | 'paging'>(this, {
      rootStore: false,
      firstPage: observableRef,
      paging: false,
    });
  }

  async setCarList(): Promise<void> {
    const { CarMainUIStore, CarFilterStore } = this.rootStore.CarRootStore;
    this.clearCarList();
    if (!CarMainUIStore.searchData) return;
    const page = await this.paging.first({
      criteria: CarMainUIStore.searchData,
      currency: this.rootStore.AccountProfileStore.SettingUIStore.selectCurrency,
      carTypes: CarFilterStore.filterTypeCar,
      companyCode: CarFilterStore.filterCompanyCar,
      price: CarFilterStore.flterPrice,
    });
    if (!page) return;
    runInAction(() => {
      this.firstPage = page.result;
      this.currencyCode = page.result.currencyCode;
      if (this.firstTime) this.modelCountFT = page.result.modelCount;
      this.firstTime = false;
    });
  }

  async nextPageCar(): Promise<void> {
    await this.paging.next();
  }

  clearCarList(): void {
    this.paging.clear();
    this.firstPage = undefined;
  }

  get modelList(): readonly CarSeracheModels[] {
    return this.paging.items;
  }

  get loading(): boolean {
    return this.paging.loading !== undefined;
  }

  get hasFailed(): boolean {
    return this.paging.hasFailed;
  }

  /** How many models were found; nothing while that is not known. */
  get modelCount(): number | undefined {
    return this.firstPage?.modelCount;
  }

  get totalDay(): number {
    return this.firstPage?.modelList[0]?.rentalAmountDay || 1;
  }

  /** What the price filter offers, in the units that the list shows. */
  get minPrice(): number {
    return this.firstPage ? CarPriceManager.priceMinMax(this.firstPage.minPrice, true, this.totalDay) : 0;
  }

  get maxPrice(): number {
    return this.firstPage ? CarPriceManager.priceMinMax(this.firstPage.maxPrice, false, this.totalDay) : 100_000;
  }

  /** The filter keeps the bounds of its first opening, so the search must have brought some. */
  get canBeFiltered(): boolean {
    return !this.firstTime && this.modelCountFT > 0 && this.paging.loading !== 'first';
  }
}
