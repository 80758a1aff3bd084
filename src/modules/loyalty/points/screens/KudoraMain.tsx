/*
 * Joins the points tabs to the member's state. `KudoraManager` decides which tabs are on show, the
 * store remembers the chosen position, and `pages` supplies the content for each type. An effect
 * loads the points data once the screen has focus, and again after the member changes.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { CM } from '@/common/components/Base/theme/CM';
import { UnseenTitle } from '@/common/components/Base/UnseenTitle';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { LoyaltyScreenProps } from '../../routes';
import { Earn } from '../components/earn/Earn';
import { Main } from '../components/main/Main';
import { Redeem } from '../components/redeem/Redeem';
import { Tier } from '../components/tier/Tier';
import { KudoraManager } from '../managers/KudoraManager';

/**
 * The keys are fixed per type rather than taken from the position, so a page keeps its identity
 * when a tab before it appears or goes.
 */
const pages = {
  main: { key: '1', Content: Main },
  earn: { key: '2', Content: Earn },
  redeem: { key: '3', Content: Redeem },
  tier: { key: '4', Content: Tier },
};

/** The points tab. */
export const KudoraMain = observer(function KudoraMain({ navigation }: LoyaltyScreenProps) {
  const { AuthStore: auth, KudoraRootStore: store } = useStores();
  const { t } = useTranslation();
  const { isAuthenticated, memberChanges } = auth;
  const isFocused = useIsFocused();
  // A ref, not state, as noting the load need not draw the screen again. It starts undefined, so
  // the first focus loads.
  const loadedFor = useRef<number>(undefined);
  // Once for each member, and not under the sign-in screens: they load the profile themselves.
  useEffect(() => {
    if (!isFocused || loadedFor.current === memberChanges) return;
    // Noted before the load starts, so that losing and regaining focus during it does not start a
    // second one.
    loadedFor.current = memberChanges;
    void store.KudoraUI.init(isAuthenticated);
  }, [store, isFocused, isAuthenticated, memberChanges]);

  const tabs = KudoraManager.getKudoraTabListCheckAuthen();
  // The stored position may outlive its tab: a member on position 3 of four tabs who signs out has
  // three left, so the first is shown instead.
  const index = tabs[store.selectedIndexTab] ? store.selectedIndexTab : 0;
  return (
    <SafeAreaWrapperContent noneFocus={['bottom']}>
      <UnseenTitle text={t('tabbar.kudora')} />
      <NewTabView
        currentIndexTab={index}
        setIndex={(next) => store.setIndexTab(next)}
        tabbarWidth={CM.getScreenWidthWithMainPadding() / tabs.length}
      >
        {tabs.map(({ type }) => {
          // The content's key is `memberChanges`, so a change of member mounts it afresh and drops
          // any local state of the one before.
          const { key, Content } = pages[type];
          return (
            <TabPage key={key} tabtitle={t(`kudora.nav.title.${type}`)}>
              <Content key={memberChanges} navigation={navigation} />
            </TabPage>
          );
        })}
      </NewTabView>
    </SafeAreaWrapperContent>
  );
});
