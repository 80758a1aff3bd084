/*
 * Puts the tier card, the menu and the transactions on one scrolling page. The data lives in the
 * stores, and the observer redraws when it changes. Pulling down calls `KudoraUI.run` with the
 * sign-in state, while scrolling near the end asks `Transaction` for more rows. A menu press opens
 * the detail stack on the chosen screen and passes it `detailParams`.
 */
import { observer } from 'mobx-react-lite';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { TABBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { session } from '@/core/session';
import type { LoyaltyNavigation } from '../../../routes';
import { useTierSchemeContext } from '../pieces/useTier';
import { CardTier } from './CardTier';
import { DetailMenu } from './DetailMenu';
import { TransactionHeader } from './TransactionHeader';
import { TransactionRow } from './TransactionRow';

/** The distance from the end (points) at which the next transactions are asked for. */
const NEAR_END = 32;

/** The member's card, the ways to the detail screens, and the transactions. */
export const Main = observer(function Main({ navigation }: { navigation: LoyaltyNavigation }) {
  const { AuthStore: auth, KudoraRootStore: store } = useStores();
  // `loadingRefetch` only turns the refresh spinner, while `loading` also takes the card, the menu
  // and the transactions off the page.
  const { loading, loadingRefetch, asset, transactionList } = store.KudoraUI;
  const { detailParams } = useTierSchemeContext();
  const { t } = useTranslation();
  const { fillPrimary } = useTheme().color.icon;
  // An entry's `disable` flag plays no part here, only whether it is visible.
  const isOn = (key: string) => AppMenuConfigManager.get(key).visible;

  // Runs on scroll events, which come at most about every 100 ms, so one stay near the end can
  // call `fetch` several times.
  const loadMore = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement: view, contentOffset, contentSize } = nativeEvent;
    // In a view of 600 over content of 1600 this holds from an offset of 968, as 600 + 968 = 1600
    // - 32. The first test skips events from a view that has no height yet, where 0 >= 0 - 32
    // would count as the end.
    if (view.height && view.height + contentOffset.y >= contentSize.height - NEAR_END) void store.Transaction.fetch();
  };

  // The card needs a signed-in member, while the menu is drawn for guests too. The header takes
  // its date from the first transaction, so the whole section waits for at least one row. A row
  // without an id falls back to its index as key.
  return (
    <ScrollView
      onScroll={loadMore}
      scrollEventThrottle={100}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <PullToRefresh
          refreshing={loading || loadingRefetch}
          onRefresh={() => store.KudoraUI.run(auth.isAuthenticated)}
        />
      }
      contentContainerStyle={styles.page}
    >
      {!loading && auth.isAuthenticated && (
        <CardTier name={asset.name} cardId={asset.wendoraId} expired={asset.expired} />
      )}
      {isOn('kudora.myqr') ? (
        <Row style={styles.share}>
          <SVGBase xml={ImageManager.v2.icon16.Share_16px} color={fillPrimary} />
          <TextStyled size="extraSmall" color="textButton">
            {t('kudora.share.text')}
          </TextStyled>
        </Row>
      ) : (
        <View style={styles.gap} />
      )}
      {!loading && (
        <DetailMenu
          onOpen={(screen) => navigation.navigate(MainStack.KudoraDetail, { screen, params: detailParams })}
        />
      )}
      {!loading && isOn('kudora.transaction') && transactionList[0] && (
        <>
          <TransactionHeader
            title={t('kudora.transaction.title')}
            date={transactionList[0].createdAt}
            locale={session.locale}
          />
          {transactionList.map((row, index) => (
            <TransactionRow key={row.id || index} row={row} />
          ))}
        </>
      )}
    </ScrollView>
  );
});

/**
 * The bottom padding lets the last row scroll clear of the tab bar, with 32 to spare. `gap` keeps
 * the card and the menu apart where the share row is hidden.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: TABBAR_HEIGHT + 32 },
  share: { alignItems: 'center', justifyContent: 'center', gap: 6, paddingVertical: 14 },
  gap: { height: 24 },
});
