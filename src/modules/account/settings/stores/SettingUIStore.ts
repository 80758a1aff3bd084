/*
 * Holds the option lists and current choices behind the settings screens and carries out a change
 * of country, language, currency or distance unit. A screen first calls the matching `get…` method
 * with the current code, which fills an ordered list. A change of language, currency or unit then
 * asks the member, lets a manager keep it, and updates what is shown only after that has
 * succeeded.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { LanguageManager } from '@/core/locale/LanguageManager';
import { AppCountryManager } from '@/core/lookups/AppCountryManager';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { DistanceUnitManager } from '@/core/lookups/DistanceUnitManager';
import type { SettingOption } from '@/core/lookups/SettingOption';
import { OneAtATime } from '@/core/state/OneAtATime';
import { whileBusy } from '@/core/state/whileBusy';
import { askFirst } from '../../stores/dialogs';
import { changeLanguage } from '../changeLanguage';
import { orderOptions } from './orderOptions';

/** A choice that cannot be kept or loaded leaves everything as it was. */
const leaveAsItWas = () => {};

/** The choices that the settings screens show. The managers keep them on the phone. */
export class SettingUIStore {
  /** The country picker writes into it. */
  selectCountry: { id: string; name: string; nameEn?: string; shortName?: string } = { id: '', name: '' };
  selectCurrency = '';
  selectDistanceUnit = '';
  /**
   * The lists are observed by reference: replace a whole array to redraw a screen, as a change
   * inside it goes unnoticed.
   */
  settingLanguage: readonly SettingOption[] = [];
  settingCurrency: readonly SettingOption[] = [];
  settingDistanceUnit: readonly SettingOption[] = [];
  /**
   * Passes language changes through one runner, so that two confirmed changes do not run side by
   * side.
   */
  private readonly translating = new OneAtATime();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'translating'>(
      this,
      {
        rootStore: false,
        translating: false,
        settingLanguage: observableRef,
        settingCurrency: observableRef,
        settingDistanceUnit: observableRef,
      },
      { autoBind: true },
    );
  }

  get displayCountry(): string {
    return AppCountryManager.getCountryFromCode(this.selectCountry.id)?.name ?? '';
  }
  /**
   * The locale is raised to upper case for the lookup, so "th" is looked up as "TH"; a code
   * without a language gives an empty text.
   */
  get displayLanguage(): string {
    return LanguageManager.getLanguageFromCode(this.rootStore.locale.locale.toUpperCase())?.name ?? '';
  }

  getLanguage(current: string): void {
    this.settingLanguage = orderOptions(LanguageManager.language, current);
  }
  /**
   * Sets the choice along with the list, so that the mark and the order start from the same code.
   */
  getCurrency(current: string): void {
    this.selectCurrency = current;
    this.settingCurrency = orderOptions(CurrencyManager.currencies, current);
  }
  getDistanceUnit(current: string): void {
    this.selectDistanceUnit = current;
    this.settingDistanceUnit = orderOptions(DistanceUnitManager.distanceUnits, current);
  }

  /** The picker has asked already. */
  onChangeCountry(code: string): Promise<void> {
    // The failure is swallowed, so the promise resolves either way and does not tell the caller
    // whether the country was kept.
    return AppCountryManager.setCountry(code).catch(leaveAsItWas);
  }

  onChangeLanguage(code: string, navigation: { pop(): void }): void {
    // The screen closes only after the change has succeeded; after a failure the member stays on
    // it and can try again.
    const change = () => whileBusy(() => changeLanguage(code)).then(() => navigation.pop(), leaveAsItWas);
    askFirst(['alert.setting.language.change.header', 'alert.setting.language.change.title'], () =>
      this.translating.run(change),
    );
  }

  onChangeCurrency(id: string, navigation: { pop(): void }, callback?: () => void): void {
    // Runs after the currency is kept: the choice first, then the way back, and last the caller's
    // `callback`, which therefore finds the new currency in the store.
    const show = () => {
      this.selectCurrency = id;
      navigation.pop();
      callback?.();
    };
    askFirst(
      ['alert.setting.currency.change.header', 'alert.setting.currency.change.title'],
      () => CurrencyManager.setCurrency(id).then(show, leaveAsItWas),
      { buttonRow: false },
    );
  }

  onChangeDistanceUnit(id: string): void {
    // Unlike the language and the currency, the screen stays open, so the moved mark is what shows
    // the member that it worked.
    const show = () => {
      this.selectDistanceUnit = id;
    };
    askFirst(['alert.setting.distance.unit.change.header', 'alert.setting.distance.unit.change.title'], () =>
      DistanceUnitManager.setDistanceUnit(id).then(show, leaveAsItWas),
    );
  }
}
