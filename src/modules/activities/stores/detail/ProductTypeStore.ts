/*
 * Keeps the texts of an activity and the id of its chosen package as observable state, which
 * ActivitiesDetailStore fills when it takes in an activity.
 */
import { makeAutoObservable, observableRef } from 'mobx';

export interface ProductDetail {
  readonly includes: readonly string[];
  readonly excludes: readonly string[];
  readonly tripPlanner: readonly { readonly time: string; readonly text: string }[];
}

/** What the sheet of a package shows. */
export class ProductTypeStore {
  detail: ProductDetail = { includes: [], excludes: [], tripPlanner: [] };
  selectPackageId?: string = undefined;

  constructor() {
    // Observed by reference, so a change shows only when `detail` is replaced whole, as in
    // setDetail.
    makeAutoObservable(this, { detail: observableRef });
  }

  setSelectPackageId(packageId: string | undefined): string | undefined {
    this.selectPackageId = packageId;
    return packageId;
  }
  setDetail(detail: ProductDetail): void {
    this.detail = detail;
  }
}
