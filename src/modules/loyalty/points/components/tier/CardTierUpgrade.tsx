/*
 * Sums up a member's standing on one card: the name, progress to the next tier, the row of tiers,
 * progress to keeping the tier, and the last points that expired. Every line of figures goes
 * through the same label, lead and figures layout. The two progress lines wrap that layout in a
 * pressable row whose state comes from the app's menu configuration, while the last line is plain
 * and cannot be pressed.
 */
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Row, RowTouchableOpacity } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { DateManager } from '@/core/locale/DateManager';
import type { DateValue } from '@/core/locale/readDate';
import { useTranslation } from '@/core/locale/useTranslation';
import { session } from '@/core/session';
import { pointDisplay, wholePoints } from '../../models/pointsWording';
import { TierUpgradeStep } from './TierUpgradeStep';

type Props = {
  name: string;
  balancePoint: number;
  pointToUpgrade: number;
  pointKeepTier: number;
  currentTier: string;
  /**
   * Leave it out when nothing has expired; the line then shows the not-found text with no figures
   * after it.
   */
  lastExpiredPoint?: { readonly expiryDate: DateValue; readonly amount: number };
  onUpgradeTier: () => void;
  onMaintainTier: () => void;
};

/**
 * Reads the session's locale at the time of the call, so a later render uses the language of that
 * moment.
 */
const day = (date: DateValue) => DateManager.fullDateFormat(date, session.locale);

export function CardTierUpgrade({ name, balancePoint, lastExpiredPoint: expired, ...props }: Props) {
  const { t } = useTranslation();
  // Worked out once because it is used twice: as the lead of the upgrade row and as the first half
  // of the figures in the maintain row.
  const balance = wholePoints(balancePoint);
  return (
    <Card style={styles.card}>
      <Title type="icon" weight="semibold" icon={ImageManager.v2.icon24.User_Fill_24px} text={name} />
      <ProgressRow
        menu="kudora.feature.upgrade.tier"
        label={t('kudora.tier.upgrade.text.with.colon')}
        lead={balance}
        figures={`/ ${pointDisplay(props.pointToUpgrade)}`}
        onPress={props.onUpgradeTier}
      />
      <TierUpgradeStep currentTier={props.currentTier} />
      <ProgressRow
        menu="kudora.feature.maintain.tier"
        label={t('kudora.tier.maintain.text.with.colon')}
        lead={day(new Date())}
        figures={`${balance} / ${pointDisplay(props.pointKeepTier)}`}
        onPress={props.onMaintainTier}
      />
      <Row>
        <Facts
          label={t('kudora.tier.last.expired.point.text.with.colon')}
          lead={expired ? day(expired.expiryDate) : t('kudora.not.found.text')}
          figures={expired && pointDisplay(expired.amount)}
        />
      </Row>
    </Card>
  );
}

type FactsProps = { label: string; lead: string; figures?: string };

/**
 * The double negation matters: an empty string left as it is would be rendered as bare text inside
 * a view, which React Native does not accept.
 */
const Facts = ({ label, lead, figures }: FactsProps) => (
  <Row style={styles.facts}>
    <TextStyled color="textBody">{label}</TextStyled>
    <TextStyled color="textTextLink">{lead}</TextStyled>
    {!!figures && <TextStyled weight="semibold">{figures}</TextStyled>}
  </Row>
);

/**
 * The menu key and the handler are taken out here, so the rest is just what the inner layout
 * accepts.
 */
function ProgressRow({ menu, onPress, ...facts }: FactsProps & { menu: string; onPress: () => void }) {
  const { t } = useTranslation();
  const colours = useTheme().color.icon;
  // An entry that is not visible blocks the press, yet the row stays drawn.
  const { visible, disable, comingSoon } = AppMenuConfigManager.get(menu);
  // Either flag greys the arrow and blocks the press. Coming soon also replaces the lead with the
  // not-served text and clears the figures; that spread must stay after the facts, or the real
  // figures would win.
  const isOff = disable || comingSoon;
  return (
    <RowTouchableOpacity disabled={isOff || !visible} onPress={onPress} style={styles.row}>
      <Facts {...facts} {...(comingSoon && { lead: t('kudora.not.serve.now'), figures: undefined })} />
      <SVGBase xml={ImageManager.v2.icon16.Right_16px} color={isOff ? colours.disable : colours.fillPrimary} />
    </RowTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16 },
  row: { alignItems: 'center', gap: 8 },
  facts: { flex: 1, flexWrap: 'wrap', columnGap: 6 },
});
