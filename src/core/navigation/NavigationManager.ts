/*
 * Keeps one pending navigation: `setnavigation` stores it, `navigate` tells whether one waits, and
 * `replaceAction` turns it into an action and empties the store. Actions are only built here, so
 * the caller has to dispatch them.
 */
import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** Names of the steps of a flight reservation. */
export const ReservationFlightPathEnum = {
  SEARCH: 'SEARCH',
  PASSENGER: 'PASSENGER',
  ADDON: 'ADDON',
  PAYMENT: 'PAYMENT',
  INFORMATION: 'INFORMATION',
} as const;

/** Holds a feature's navigation object, and one navigation to make later. */
class FeatureNavigation {
  navigation?: NavigationProp<ParamListBase>;
  path = '';
  params: object | string = {};

  init(navigation: NavigationProp<ParamListBase>): void {
    this.navigation = navigation;
  }
  setnavigation(path = '', params: object | string = ''): void {
    this.path = path;
    this.params = params;
  }
  /**
   * Parameters count too: the default empty text gives false, `{}` gives true.
   */
  get navigate(): boolean {
    return Boolean(this.path && this.params);
  }
  clear(): void {
    this.path = '';
    this.params = {};
  }
  createReplaceAction(name: string, params: object = {}) {
    return CommonActions.reset({ index: 0, routes: [{ name, params }] });
  }
  replaceAction() {
    // Built before `clear`, which empties the path and parameters it reads.
    const action = CommonActions.navigate(this.path, typeof this.params === 'object' ? this.params : undefined);
    this.clear();
    return action;
  }
}

export const NavigationManager = new FeatureNavigation();
