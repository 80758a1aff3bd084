/*
 * Draws the common content of the reward sheets: a banner, then title, subtitle, points, two dates
 * and an HTML description, with room for extra children at the end. The small parts for the banner
 * and for an icon with text are exported for use on their own. The data comes in through one
 * loosely typed reward, so different models fit without being converted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { HtmlText } from '@/common/components/UI/html/HtmlText';
import type { DateValue } from '@/core/locale/readDate';
import type { RedeemDetail } from '../../models/RedeemDetail';
import { dateAndTime } from './dateAndTime';
import { RewardPoints } from './RewardPoints';

/**
 * The fields are optional, as a caller may have no reward to show. The two dates are typed apart
 * from RedeemDetail, so that they accept what dateAndTime can format.
 */
type Props = {
  reward?: Partial<Pick<RedeemDetail, 'banner' | 'title' | 'point' | 'detail' | 'isKudoraRedeem'>> & {
    readonly activeDate?: DateValue;
    readonly expiredAt?: DateValue;
  };
  subtitle?: string;
  children?: ReactNode;
};

/** What the sheets of an offer, a code and a redeemed item tell alike. */
export function RewardBody({ reward = {}, subtitle, children }: Props) {
  // A missing reward has become an empty object by now, so the reads below do not fail. The points
  // tag is then drawn for 0, because RewardPoints fills in its own defaults. The subtitle and the
  // detail are left out when empty.
  const { icon24 } = ImageManager.v2;
  return (
    <>
      <RewardBanner uri={reward.banner} />
      <View style={styles.body}>
        <TextStyled weight="bold" size="small">
          {reward.title}
        </TextStyled>
        {!!subtitle && <TextStyled color="textBody">{subtitle}</TextStyled>}
        <RewardPoints reward={reward} style={styles.tag} />
        <Row style={styles.dates}>
          <RewardFact icon={icon24.Calendar_Check_24px} text={dateAndTime(reward.activeDate)} />
          <RewardFact icon={icon24.Calendar_Close_24px} text={dateAndTime(reward.expiredAt)} />
        </Row>
        {!!reward.detail && <HtmlText html={reward.detail} />}
        {children}
      </View>
    </>
  );
}

/**
 * The band has a fixed height, so the text under it does not jump when the picture arrives.
 */
export const RewardBanner = ({ uri }: { uri?: string }) => (
  <CachedImage source={{ uri }} resizeMode="cover" style={styles.banner} />
);

/**
 * Reads the theme through a hook, so use it as an element and do not call it as a plain function.
 */
export const RewardFact = ({ icon, text }: { icon: string; text: string }) => (
  <Row style={styles.fact}>
    <SVGBase xml={icon} color={useTheme().color.icon.fillPrimary} />
    <TextStyled size="bage">{text}</TextStyled>
  </Row>
);

/**
 * The dates wrap: on a narrow screen the second one drops below the first, 8 apart. The tag aligns
 * itself to the start, as it would otherwise stretch over the full width of the column.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', height: 160 },
  body: { gap: 12, padding: 16 },
  tag: { alignSelf: 'flex-start' },
  dates: { flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  fact: { alignItems: 'center', gap: 6 },
});
