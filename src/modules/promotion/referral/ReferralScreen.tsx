/*
 * Lays out the referral screen as one parallax scroll view: a coloured header, a bar that stays
 * fixed over it, and a sheet of titled sections. useReferral supplies the data and the refresh,
 * and most sections get plain values from it, while the friend code field reads its own store. The
 * one state kept here is whether the content has scrolled, and it recolours the header and the bar
 * together.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParallaxScrollView } from '@/common/components/Base/layout/ParallaxScrollView';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { Loading } from '@/common/components/Base/loading/Loading';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useInsets } from '@/common/functions/hook/useInsets';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { FriendCodeField } from './components/FriendCodeField';
import { MyCampaign } from './components/MyCampaign';
import { ReferralCodeShare } from './components/ReferralCodeShare';
import { ReferraledCount } from './components/ReferraledCount';
import { ReferralNavbar } from './components/ReferralNavbar';
import { useReferral } from './useReferral';

/**
 * Each entry is both the translation key and the React key of its line, so no two may be equal.
 * The array order is the order on the screen.
 */
const STEPS = [
  'REFERRAL.LINK.TEXT.HOW.IT.WORK.ONE',
  'REFERRAL.LINK.TEXT.HOW.IT.WORK.TWO',
  'REFERRAL.LINK.TEXT.HOW.IT.WORK.THRESS',
];

/**
 * It uses styles, which is declared further down. That works because the body runs only at render,
 * after the whole module has been evaluated.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Title type="normal" text={title} />
    {children}
  </View>
);

/** The member's invitations: how many were taken, how to give more, and by whose the member came. */
export function ReferralScreen({ navigation }: NativeStackScreenProps<{ ReferralScreen: undefined }>) {
  const { t } = useTranslation();
  const { top } = useInsets();
  const { data, loading, isRefreshing, getReferralDataRefresh } = useReferral();
  // An offset of 0 or less, as when the list is pulled down, leaves this false and the header
  // coloured. From the first point above 0 the header and the bar turn white, and the bar's title
  // and icon must then change colour to stay readable.
  const [isScrolled, setScrolled] = useState(false);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render. A pull to refresh does not set loading, so the sheet stays on screen
  // meanwhile.
  if (loading) return <Loading />;

  // referral is present even after a failed load, as useReferral starts with an empty one. Its
  // empty referral_from_id then leads to the code field below. campaignData may be undefined, and
  // its section is left out.
  const { referral, referralsCount, campaignData } = data;
  return (
    <ParallaxScrollView
      automaticallyAdjustKeyboardInsets
      headerHeight={200}
      header={
        <View style={[styles.header, isScrolled && styles.white]}>
          <TextStyled weight="semibold" size="remark" color="textWhite" style={styles.slogan}>
            {t('REFERRAL.LINK.TEXT.HEADER')}
          </TextStyled>
        </View>
      }
      renderFixedHeader={() => (
        <ReferralNavbar title={t('navbar.referral')} isOnWhite={isScrolled} onBackward={() => navigation.pop()} />
      )}
      onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
      refreshControl={
        <PullToRefresh roomAt={top + NAVBAR_HEIGHT} refreshing={isRefreshing} onRefresh={getReferralDataRefresh} />
      }
      contentContainerStyle={styles.sheet}
    >
      {campaignData && (
        <Section title={t('referral.my.campaign.title')}>
          <MyCampaign imageUrl={campaignData.banner} linkUrl={campaignData.url} />
        </Section>
      )}
      <Section title={t('referral.program.title')}>
        <ReferraledCount count={referralsCount} />
      </Section>
      <ReferralCodeShare referrerCode={referral.referral_code} />
      <Section title={t('REFERRAL.LINK.TEXT.HOW.IT.WORK')}>
        {STEPS.map((step) => (
          <TextStyled key={step} size="bage" color="textBody">
            {t(step)}
          </TextStyled>
        ))}
      </Section>
      <Section title={t('REFERRAL.LINK.TEXT.DIS.A.FRIEND')}>
        {referral.referral_from_id ? (
          <Text>{t('REFERRAL.ACCOUNT.REF.BY.CODE', { value: referral.referrer_code })}</Text>
        ) : (
          <FriendCodeField />
        )}
      </Section>
    </ParallaxScrollView>
  );
}

/**
 * The sheet's top margin of -16 matches its corner radius of 16, so the header shows behind the
 * rounded corners.
 */
const styles = StyleSheet.create({
  header: { flex: 1, backgroundColor: ColorManager.main1 },
  white: { backgroundColor: ColorManager.white },
  slogan: { width: '60%', marginTop: 100, marginLeft: 16 },
  sheet: { gap: 24, marginTop: -16, padding: 16, paddingBottom: 48, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  section: { gap: 8 },
});
