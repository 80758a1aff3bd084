/*
 * Draws the settings menu from a table of entries, each joined by its `configKey` to a
 * configuration that decides whether it shows, which icon it has and whether it can be pressed.
 * The header's own configuration governs the whole card: when it is hidden, no entry shows either.
 * A press goes to the route named in the entry.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { PlainCard } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import { MenuRow } from '../../components/MenuRow';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { SettingMenuConfiguration } from '../../main/models/menuTables';
import { menuValue } from '../../main/stores/menuRules';

/** The settings as a menu, for whoever opens them without naming one. */
export const MainSetting = observer(function MainSetting({ navigation }: StackScreenProps) {
  // All stores are handed on to `menuValue`, which is called during render, so the observer
  // redraws the menu when an observable read there changes.
  const stores = useStores();
  const { t } = useTranslation();
  // Hidden entries go before the rows are laid out, since the divider depends on the place in this
  // list. If the first of three entries is hidden, the second gets place 0 and no divider above
  // it.
  const entries = SettingMenuConfiguration.filter(({ configKey }) => AppMenuConfigManager.get(configKey).visible);
  return (
    <AccountPage>
      {AppMenuConfigManager.get('setting.header').visible && (
        <MainLayout useInsetTop>
          <PlainCard style={styles.card}>
            {entries.map((entry, place) => {
              // An entry that is coming soon swaps its icon for the inactive one, while `disable`
              // alone keeps the normal icon.
              const { icon, iconInActive, disable, comingSoon } = AppMenuConfigManager.get(entry.configKey);
              return (
                <Fragment key={entry.configKey}>
                  {place > 0 && <Divider />}
                  <MenuRow
                    icon={<SVGBase uri={comingSoon ? iconInActive : icon} width={16} height={16} />}
                    label={t(entry.titleKey)}
                    value={menuValue(stores, entry)}
                    disabled={disable}
                    comingSoon={comingSoon}
                    onPress={() => navigation.navigate(entry.onPress)}
                  />
                </Fragment>
              );
            })}
          </PlainCard>
        </MainLayout>
      )}
    </AccountPage>
  );
});

const styles = StyleSheet.create({ card: { marginTop: 16, paddingVertical: 4 } });
