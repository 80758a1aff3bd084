import { makeAutoObservable } from 'mobx';

/** Which sheet is open over an activity. Without a value, a toggle flips its sheet. */
export class ModalController {
  detailPackageDetail = false;
  detailSelectPackage = false;

  constructor() {
    makeAutoObservable(this);
  }

  onToggleDetail(open = !this.detailPackageDetail): void {
    this.detailPackageDetail = open;
  }
  onToggleSelectPackage(open = !this.detailSelectPackage): void {
    this.detailSelectPackage = open;
  }
}
