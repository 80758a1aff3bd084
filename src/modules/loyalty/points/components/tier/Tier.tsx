/*
 * Builds the tier page of the loyalty area, in one form for a signed-in member and another for a
 * guest. Balance, name and loading state are read from the stores, the current tier from the tier
 * context, and both are passed down to components that hold none of it themselves. Presses come
 * back up as callbacks and either navigate to another screen or set the one piece of local state,
 * which says which bottom sheet is open. Pulling the page down runs the refetch through the store.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { ParallaxScrollView } from '@/common/components/Base/layout/ParallaxScrollView';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { RowTouchableOpacity } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { TABBAR_HEIGHT } from '@/core/constants';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { session } from '@/core/session';
import { settings } from '@/core/settings';
import { Auth } from '@/modules/memberAccount/routes';
import { KudoraDetail, type LoyaltyNavigation } from '../../../routes';
import { Notes, Panel } from '../pieces/Panel';
import { useTierSchemeContext } from '../pieces/useTier';
import { BenefitTierReward } from './BenefitTierReward';
import { CardTierUpgrade } from './CardTierUpgrade';
import { ModalDiscountTier } from './ModalDiscountTier';
import { PointsTable } from './PointsTable';
import { ModalMaintainTier, ModalUpgradeTier } from './TierAmountsSheet';

/**
 * Used for both the header's height and the page's upward shift, so the two stay in step when it
 * changes.
 */
const BAND = 140;
/** The room above the card; in a browser the refresh button stands there. */
const ABOVE = Platform.OS === 'web' ? 40 : 16;
const EXPIRING = [3000, 2000, 5000, 2000];

/** The member's way to the next tier, and what the tiers give. A guest is asked to sign in. */
export const Tier = observer(function Tier({ navigation }: { navigation: LoyaltyNavigation }) {
  // These reads happen while the observer renders, which is what makes the page draw again when
  // sign-in or the balance changes. Reading them outside the component would lose that.
  const { AuthStore: auth, KudoraRootStore: store } = useStores();
  // Decides the coloured band, what the refetch is told, and whether the card or the sign-in
  // banner is shown. The table of expiring points needs it too, together with a visible menu
  // entry; the menu is not asked for a guest.
  const { isAuthenticated } = auth;
  const { KudoraUI, KudoraAsset: asset } = store;
  // The tier goes to the card. The params travel with each detail screen opened from here, so that
  // both get the same ones.
  const { currentTier, detailParams } = useTierSchemeContext();
  const { t } = useTranslation();
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  // One value serves all three sheets, so two can never be asked to show at once; undefined means
  // that all are closed. The sheets are always rendered and each compares this value with its own
  // name.
  const [sheet, setSheet] = useState<'upgrade' | 'maintain' | 'discount'>();
  // Shared by the three sheets, since clearing the value closes whichever one is open.
  const close = () => setSheet(undefined);
  // Goes through the main stack to a screen nested inside the detail stack. The sign-in banner
  // does not use it, because it leads to a different stack.
  const open = (screen: string) => navigation.navigate(MainStack.KudoraDetail, { screen, params: detailParams });
  // Formatted again on each render, with the locale the session has at that moment.
  const today = DateManager.fullDateFormat(new Date(), session.locale);

  return (
    <>
      <ParallaxScrollView
        headerHeight={BAND}
        header={isAuthenticated && <View style={styles.band} />}
        refreshControl={
          <PullToRefresh
            roomAt={0}
            refreshing={KudoraUI.loadingRefetch}
            onRefresh={() => KudoraUI.run(isAuthenticated)}
          />
        }
      >
        <MainLayout style={styles.page}>
          {isAuthenticated ? (
            <>
              <CardTierUpgrade
                name={asset.name}
                balancePoint={asset.kudoraBalance}
                pointToUpgrade={30_000}
                pointKeepTier={20_000}
                currentTier={currentTier}
                onUpgradeTier={() => setSheet('upgrade')}
                onMaintainTier={() => setSheet('maintain')}
              />
              <RowTouchableOpacity onPress={() => open(KudoraDetail.KudoraPointConditions)} style={styles.link}>
                <TextStyled color="textTextLink">{t('kudora.read.full.conditions.text.link')}</TextStyled>
                <SVGBase xml={ImageManager.v2.icon16.more_16px} color={fillPrimary} />
              </RowTouchableOpacity>
            </>
          ) : (
            <Touchable
              accessibilityLabel={t('kudora.sign.in.banner')}
              onPress={() => navigation.navigate(MainStack.AuthStack, { screen: Auth.SigninScreen })}
              style={styles.invitation}
            >
              <CachedImage source={{ uri: settings.pictures.signInBanner }} resizeMode="cover" style={styles.banner} />
            </Touchable>
          )}
          <BenefitTierReward
            onKudoraPoint={() => open(KudoraDetail.KudoraExchageRate)}
            onDiscountPoint={() => setSheet('discount')}
          />
          {isAuthenticated && AppMenuConfigManager.get('kudora.feature.point.expired.list').visible && (
            <>
              <Title type="normal" text={t('kudora.expired.point.table.title')} style={styles.title} />
              <Panel style={styles.expiring}>
                <PointsTable heading={t('kudora.expired.date.text')} rows={EXPIRING.map((point) => [today, point])} />
                <Notes texts={[KudoraUI.expiredPointCondition]} />
              </Panel>
            </>
          )}
        </MainLayout>
      </ParallaxScrollView>
      <ModalUpgradeTier visible={sheet === 'upgrade'} onClose={close} />
      <ModalMaintainTier visible={sheet === 'maintain'} onClose={close} />
      <ModalDiscountTier visible={sheet === 'discount'} onClose={close} />
    </>
  );
});

/**
 * The negative top margin pulls the page up over the band, so the card overlaps it. With 16 above,
 * the margin is 16 - 140 = -124, which starts the content 16 below the band's top; in a browser it
 * is 40 - 140 = -100. The bottom padding adds 32 to the tab bar's height, so the last item can
 * scroll clear of it. The banner's height is given on both the pressable and the picture, and the
 * two must match.
 */
const useStyles = themedStyles(({ button }) => ({
  band: { height: BAND, backgroundColor: button.primaryNormal },
  page: { marginTop: ABOVE - BAND, paddingBottom: TABBAR_HEIGHT + 32 },
  link: { alignItems: 'center', justifyContent: 'center', gap: 4, paddingVertical: 12 },
  invitation: { height: 88, marginBottom: 16 },
  banner: { width: '100%', height: 88, borderRadius: 12 },
  title: { marginVertical: 12 },
  expiring: { gap: 16 },
}));
