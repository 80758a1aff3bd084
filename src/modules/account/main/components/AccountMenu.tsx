/*
 * Turns the menu table into cards with rows, leaving out groups and entries whose switch is not
 * visible. Both the card and the row read the sign-in state, so the menu changes in place when a
 * visitor signs in. The card decides per group, then each row looks up its own switch and hands
 * the press to the menu rules.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { CardContent } from '@/common/components/Base/CardContent';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { MenuRow } from '../../components/MenuRow';
import { MenuConfiguration, type MenuEntry, type MenuGroup } from '../models/menuTables';
import { menuValue, needsMember, openMenuEntry } from '../stores/menuRules';

/** The groups of the account tab's menu, as far as the switches show them. */
export const AccountMenu = observer(function AccountMenu() {
  const { isAuthenticated } = useStores().AuthStore;
  const { t } = useTranslation();
  // The filter keeps the order of the table. Groups that name the same switch appear and vanish
  // together.
  const groups = MenuConfiguration.filter((group) => AppMenuConfigManager.get(group.configuration_key).visible);
  return groups.map((group) => (
    <CardContent
      key={group.type}
      title={t(group.title_key)}
      disabled={group.authentication_required && !isAuthenticated}
      containerStyle={styles.card}
    >
      {group.secondary_menu.map((entry) => (
        <Row key={entry.configKey} group={group} entry={entry} />
      ))}
    </CardContent>
  ));
});

/**
 * An observer of its own, so it follows what it reads from the stores, menuValue included, without
 * relying on a new render of the whole menu.
 */
const Row = observer(function Row({ group, entry }: { group: MenuGroup; entry: MenuEntry }) {
  const stores = useStores();
  const { t } = useTranslation();
  const isVisitor = !stores.AuthStore.isAuthenticated;
  const { visible, disable, comingSoon } = AppMenuConfigManager.get(entry.configKey);
  // Two separate reasons leave a row out: its switch, or an entry with authen seen by a visitor.
  // Both stand below the hooks, which must run on every render.
  if (!visible || (entry.authen && isVisitor)) return null;
  // Can be true for visitors alone. It picks the disabled drawing and goes to the row apart from
  // disabled, which comes from the switch and applies to members too.
  const greyed = isVisitor && needsMember(group, entry);
  return (
    <MenuRow
      icon={<SVGBase xml={ImageManager.v2.icon32[greyed ? entry.icon_disabled : entry.icon]} width={32} height={32} />}
      label={t(entry.titleKey)}
      value={menuValue(stores, entry)}
      hasLongValue={entry.configKey === 'my.account.email'}
      greyed={greyed}
      disabled={disable}
      comingSoon={comingSoon}
      withoutChevron={comingSoon}
      onPress={() => openMenuEntry(stores, group, entry)}
    />
  );
});

const styles = StyleSheet.create({ card: { marginBottom: 0, paddingBottom: 4 } });
