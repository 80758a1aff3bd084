/*
 * Builds the cart's tabs from the store's entries and draws a row for each entry. An entry is a
 * pair of key and item: the key places it in a tab, identifies its row and tells whether it is
 * selected. Being an observer, it redraws when the cart or the login changes. The handlers pass
 * through to the rows untouched.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { PRODUCTS } from '../../models/PRODUCTS';
import { CartItemRow, type RowHandlers } from './CartItemRow';

/** A tab lists the items whose keys begin with its prefix. */
const ALL = { prefix: '', label: 'cart.tab.all.title' };
const ACTIVITIES = { prefix: PRODUCTS.Activities, label: 'home.menu.activities' };

/** The cart's items: all of them, and by product. */
export const Tabs = observer(function Tabs(handlers: RowHandlers) {
  const { CartGlobalStore: cart, AuthStore } = useStores();
  const { t } = useTranslation();
  // Where the configuration hides the second tab, activities are still listed in the first.
  const tabs = AppMenuConfigManager.get('cart.activities.tab').visible ? [ALL, ACTIVITIES] : [ALL];
  return (
    <NewTabView lazy>
      {tabs.map(({ prefix, label }) => {
        // An activity appears in both tabs, as the empty prefix begins any key.
        const entries = cart.iterFilterWith(prefix);
        // The label serves as the key because the title holds the count: keyed by title, a page
        // would be mounted anew whenever the count changed.
        return (
          <TabPage key={label} tabtitle={entries.length > 0 ? `${t(label)} (${entries.length})` : t(label)}>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
              {entries.map(([key, item]) => (
                <CartItemRow
                  {...handlers}
                  key={key}
                  item={item}
                  isSelected={cart.selectedItem.has(key)}
                  isMember={AuthStore.isAuthenticated}
                />
              ))}
            </ScrollView>
          </TabPage>
        );
      })}
    </NewTabView>
  );
});

/**
 * Nothing here depends on the theme, so the styles are made once, outside the component.
 */
const styles = StyleSheet.create({ rows: { gap: 16, paddingVertical: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL } });
