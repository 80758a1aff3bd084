import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { session } from '@/core/session';
import { Questions } from '@/core/state/Questions';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarPriceManager } from '../../managers/CarPriceManager';
import type { CarCompanyListAPIModel as Company } from '../../models/results/CarCompanyListAPIModel';
import type { CarType } from '../../models/search/CarCategoryResponse';
import type { PriceBounds } from '../../models/search/CarSearchCriteria';

/** The slider's ends and its two values, in the units that the list shows. */
interface PriceRange extends PriceBounds {
  readonly value1: number;
  readonly value2: number;
}

/** Where all are chosen a tap leaves only its own; else it flips its own. */
const isChosenAfterTap = (isChosen: boolean, isTapped: boolean, areAllChosen: boolean) =>
  areAllChosen ? isTapped : isChosen !== isTapped;

/** Narrows the list. Price and companies are chosen on working copies; the car types are those of the search form. */
export class CarFilterStore {
  carCategory: readonly CarType[] = [];
  /** A slot for each car type, empty where it is not chosen. */
  carCategorySelect: readonly (CarType | undefined)[] = [];
  loadingMain = true;
  price: PriceRange | null = null;
  temPrice: PriceRange | null = null;
  compony: readonly Company[] = [];
  temCompony: readonly Company[] = [];
  /** The companies did not load. */
  hasFailed = false;
  /** What the list is asked with. */
  filterTypeCar: string | null = null;
  filterCompanyCar: string | null = null;
  flterPrice: PriceBounds | null = null;
  /** True where nothing is narrowed. */
  isInfomation = { price: true, compony: true };
  /** The list's bounds and days at the first opening after a search: a filtered list has others, or none. */
  min = 0;
  max = 100_000;
  private days = 1;
  /** The language that the car types are named in. */
  private typesLocale = '';
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions'>(this, {
      rootStore: false,
      carCategory: observableRef,
      carCategorySelect: observableRef,
      price: observableRef,
      temPrice: observableRef,
      compony: observableRef,
      temCompony: observableRef,
      flterPrice: observableRef,
      isInfomation: observableRef,
      questions: false,
    });
  }

  /** Chooses every car type. They are fetched once a language; without them the form works all the same. */
  async initCarCategory(): Promise<void> {
    this.carCategorySelect = this.carCategory;
    const { locale } = session;
    if (this.carCategory.length > 0 && this.typesLocale === locale) return;
    const counts = this.questions.ask('types');
    this.loadingMain = true;
    const reply = await CarAPIManager.getCarCategory().catch(() => undefined);
    if (!counts()) return;
    runInAction(() => {
      if (reply) {
        this.carCategory = this.carCategorySelect = reply.carCategory;
        this.typesLocale = locale;
      }
      this.loadingMain = false;
    });
  }

  /** A new search: only its car types narrow it. */
  clearStore(carTypes: string): void {
    this.questions.drop('companies');
    this.price = this.temPrice = this.flterPrice = null;
    this.compony = this.temCompony = [];
    this.filterCompanyCar = null;
    this.filterTypeCar = carTypes || null;
    this.isInfomation = { price: true, compony: true };
  }

  /** Starts the working copies from what is applied. */
  async initFilter(): Promise<void> {
    if (!this.price) {
      const { minPrice, maxPrice, totalDay } = this.rootStore.CarRootStore.CarListUIStore;
      this.min = minPrice;
      this.max = maxPrice;
      this.days = totalDay;
      this.price = this.wholeRange;
    }
    this.temPrice = this.price;
    this.temCompony = this.compony;
    await this.loadCompanies();
  }

  async loadCompanies(): Promise<void> {
    this.hasFailed = false;
    if (this.compony.length > 0) return;
    const counts = this.questions.ask('companies');
    const companies = await CarAPIManager.getCarCompanyListAPI().catch(() => undefined);
    if (!counts()) return;
    runInAction(() => {
      this.hasFailed = !companies;
      this.compony = this.temCompony = companies ?? [];
    });
  }

  setPrice([value1, value2]: readonly [number, number]): void {
    this.temPrice = { ...this.wholeRange, value1, value2: Math.min(value2, this.max) };
  }

  checkCategoryAll(): boolean {
    return this.carCategorySelect.every(Boolean);
  }

  checkBoxCategory(): void {
    this.carCategorySelect = this.checkCategoryAll() ? this.carCategory.map(() => undefined) : this.carCategory;
  }

  checkBoxSelected(position: number): void {
    const areAll = this.checkCategoryAll();
    this.carCategorySelect = this.carCategory.map((type, index) =>
      isChosenAfterTap(!!this.carCategorySelect[index], index === position, areAll) ? type : undefined,
    );
  }

  checkCompanyAll(): boolean {
    return this.temCompony.every(({ isChecked }) => isChecked);
  }

  setAllCompany(): void {
    this.tickAll(!this.checkCompanyAll());
  }

  checkCompanySelected(position: number): void {
    const areAll = this.checkCompanyAll();
    this.temCompony = this.temCompony.map((company, index) => ({
      ...company,
      isChecked: isChosenAfterTap(company.isChecked, index === position, areAll),
    }));
  }

  returnStrCarCategory(): string {
    return this.carCategorySelect.flatMap((type) => type?.key ?? []).join(',');
  }

  returnStrCompanyCategory(): string {
    return this.compony.flatMap(({ isChecked, companyCode }) => (isChecked ? companyCode : [])).join(',');
  }

  clearFilter(): void {
    this.temPrice = this.wholeRange;
    this.tickAll(true);
    this.carCategorySelect = this.carCategory;
  }

  /** Applies the working copies. The list searches again, also when nothing has changed. */
  done(): void {
    this.price = this.temPrice ?? this.wholeRange;
    const { value1, value2 } = this.price;
    this.isInfomation = { price: value1 === this.min && value2 === this.max, compony: this.checkCompanyAll() };
    this.compony = this.temCompony;
    this.filterTypeCar = this.returnStrCarCategory();
    this.filterCompanyCar = this.returnStrCompanyCategory();
    this.flterPrice = {
      minPrice: CarPriceManager.priceDefult(value1, this.days),
      maxPrice: CarPriceManager.priceDefult(value2, this.days),
    };
  }

  private get wholeRange(): PriceRange {
    return { minPrice: this.min, maxPrice: this.max, value1: this.min, value2: this.max };
  }

  private tickAll(isChecked: boolean): void {
    this.temCompony = this.temCompony.map((company) => ({ ...company, isChecked }));
  }
}
