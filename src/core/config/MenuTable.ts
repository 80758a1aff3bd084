import type { APIRequest } from '../network/APIRequest';
import { ContentTable } from '../network/ContentTable';
import { MenuConfig } from './MenuConfig';

/** A table of switches on the content service. A missing switch hides its entry. */
export class MenuTable extends ContentTable<MenuConfig> {
  constructor(request: new () => APIRequest) {
    super(request, MenuConfig);
  }

  get(key: string): MenuConfig {
    return this.find(key) ?? new MenuConfig();
  }
}
