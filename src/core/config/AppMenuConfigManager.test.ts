/*
 * Runs both menu tables against the services that `startServices` brings up, with rows and faults
 * set by the tests. The first test swaps in its own sign-in rows and checks what incomplete ones
 * turn into. The second takes the tables as they stand and checks that the home menu, the product
 * keys and the configured links fit together.
 */
import { expect, test } from 'vitest';
import { tables } from '../../../sandbox/content/tables.ts';
import { startServices } from '../../../test/services';
import { AppAuthenConfigManager } from './AppAuthenConfigManager';
import { AppMenuConfigManager } from './AppMenuConfigManager';
import { ConfigurationManager } from './ConfigurationManager';
import { ProductNameEnum } from './ProductNameEnum';

const { world } = await startServices();
/**
 * What an entry reads as when no row backs it. The tests spread it and override the fields they
 * expect to differ.
 */
const hidden = { key: '', name: '', visible: false, disable: false, comingSoon: false, icon: '', iconInActive: '' };

test('a switch that is missing, or of which fields are, offers nothing', async () => {
  tables['app-authens'] = () => [
    { key: 'bare' },
    { key: 'wrong', visible: 'yes', disable: 1, icon: { data: null }, icon_in_active: 'picture.png' },
    {
      key: 'full',
      name: 'Full',
      visible: true,
      disable: true,
      coming_soon: true,
      icon: { data: { attributes: { url: '/full.png' } } },
    },
  ];
  world.faults.push({ path: '/app-authens', kind: 'refused', times: 1 });
  await expect(AppAuthenConfigManager.fetch()).rejects.toMatchObject({ success: false });
  // `full` has a row, but the fetch failed, so it still reads as hidden.
  expect(AppAuthenConfigManager.get('full')).toEqual(hidden);

  await AppAuthenConfigManager.fetch();
  expect(AppAuthenConfigManager.get('missing')).toEqual(hidden);
  expect(AppAuthenConfigManager.get('bare')).toEqual({ ...hidden, key: 'bare' });
  // 'yes' and 1 are no booleans and read as false; an icon without the nested url reads as an
  // empty text.
  expect(AppAuthenConfigManager.get('wrong')).toEqual({ ...hidden, key: 'wrong' });
  const shown = { name: 'Full', visible: true, disable: true, comingSoon: true, icon: '/full.png' };
  expect(AppAuthenConfigManager.get('full')).toEqual({ ...hidden, key: 'full', ...shown });
});

test('every product of the home menu has its switch, and its link where it opens one', async () => {
  await Promise.all([AppMenuConfigManager.fetch(), ConfigurationManager.fetch()]);
  const { menu_list } = AppMenuConfigManager;
  expect(menu_list.map(({ type }) => type).sort()).toEqual(Object.values(ProductNameEnum).sort());
  for (const { type, navigate } of menu_list) {
    expect(AppMenuConfigManager.getProductConfig(type).key, type).toMatch(/^product\./);
    // A value that does not end in 'Stack' is taken for a configuration key, whose value has to be
    // a link.
    if (!navigate.endsWith('Stack')) expect(ConfigurationManager.get(navigate), navigate).toMatch(/^http/);
  }
  // The cast brings in a product that `productKey` lacks, so the lookup runs with undefined.
  expect(AppMenuConfigManager.getProductConfig('Boat' as ProductNameEnum)).toEqual(hidden);
});
