/*
 * Lays out a single ticket condition for the tabs that show one, with a skeleton in its place
 * while the card has no conditions yet. It reads no store: the calling tab passes the card in and
 * has to render again when the card changes.
 */
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { ConditionCard } from '../../stores/detail/FareRulesUIStore';
import { DetailPage } from './DetailPage';
import { DetailSection } from './DetailSection';
import { SectionSkeleton } from './SectionSkeleton';
import { TicketVerdict } from './TicketVerdict';

/** One condition of the ticket, on a page of its own. */
export function ConditionPage({ title, card: { conditions } }: { title: string; card: ConditionCard }) {
  const styles = useStyles();
  // Missing conditions mean "not there yet", so there is no separate error or empty state. The
  // skeleton sits in the same DetailPage, which keeps the padding equal before and after loading.
  if (!conditions)
    return (
      <DetailPage>
        <SectionSkeleton />
      </DetailPage>
    );
  const { airlineImage, route, airline, cabinClass, allow, value } = conditions;
  return (
    <DetailPage>
      <DetailSection title={title}>
        <TicketVerdict airlineImage={airlineImage} allow={allow} text={value}>
          <Text style={styles.route}>{route}</Text>
          <Text style={styles.ticket}>{`${airline} |${cabinClass}`}</Text>
        </TicketVerdict>
      </DetailSection>
    </DetailPage>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  route: { fontSize: FontManager.extraSmall, color: typography.textPrimary },
  ticket: { fontSize: FontManager.extraSmall, color: typography.textBody },
}));
