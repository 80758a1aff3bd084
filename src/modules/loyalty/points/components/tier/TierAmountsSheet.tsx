/*
 * Shows how many points each tier takes, in one sheet for reaching a tier and one for keeping it.
 * Both are the same component with a different kind, which picks the wording and the column of
 * amounts.
 */
import { useTranslation } from '@/core/locale/useTranslation';
import { Notes, Panel } from '../pieces/Panel';
import { useTier } from '../pieces/useTier';
import { PointsTable } from './PointsTable';
import { TierSheet, type TierSheetProps } from './TierSheet';

/**
 * The sentence itself is handed to the translator as its key, so changing a word here changes the
 * key that is looked up.
 */
const WHAT_COUNTS =
  'Kudora points from Purchasing, Received from Transfer and Top-up, these will bring to calculate Tier. not from “Register campaign”.';

/**
 * These names are also used to read the amount from each tier, so a new kind needs a numeric field
 * of the same name there.
 */
const texts = {
  upgrade: {
    title: 'kudora.upgrade.member.tier.title',
    subtitle: 'kudora.upgrade.member.tier.subtitle',
    notes: [WHAT_COUNTS],
  },
  maintain: {
    title: 'kudora.maintain.member.tier.title',
    subtitle: 'kudora.maintain.member.tier.subtitle',
    notes: [WHAT_COUNTS, 'Tier maintains will calculate on the last date in yearly'],
  },
};

/** The points that reach each tier. */
export const ModalUpgradeTier = (sheet: TierSheetProps) => <TierAmountsSheet kind="upgrade" {...sheet} />;

/** The points that keep each tier. */
export const ModalMaintainTier = (sheet: TierSheetProps) => <TierAmountsSheet kind="maintain" {...sheet} />;

function TierAmountsSheet({ kind, ...sheet }: TierSheetProps & { kind: keyof typeof texts }) {
  const { t } = useTranslation();
  const { tierListToRender } = useTier();
  const { title, subtitle, notes } = texts[kind];
  return (
    <TierSheet {...sheet} title={t(title)} subtitle={t(subtitle)}>
      <PointsTable
        heading={t('kudora.nav.title.tier')}
        rows={tierListToRender.map((tier) => [tier.shortTitle, tier[kind]])}
      />
      <Panel>
        <Notes texts={notes.map((key) => t(key))} />
      </Panel>
    </TierSheet>
  );
}
