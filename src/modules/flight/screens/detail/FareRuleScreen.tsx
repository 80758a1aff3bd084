/*
 * Shows the fare rules of each journey of an offer, or a single waiting or failed state for all of
 * them together. The journey stores do the fetching and keep text and flags, and this screen
 * combines the flags into one state. A first fetch is not started here, but a retry is.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Rect, Skeleton } from '@/platform/views/Skeleton';
import { DetailPage } from '../../components/detail/DetailPage';
import type { FlightScreenProps } from '../../routes';

/**
 * No route parameters are read: what to show comes from the detail store alone.
 */
type Props = Pick<FlightScreenProps<'FareRule'>, 'navigation'>;

/** The airline's own words for each journey of the offer that the flight detail shows. Who opens it has them fetched. */
export const FareRuleScreen = observer(function FareRuleScreen({ navigation }: Props) {
  const { fareRulesUIStore } = useStores().FlightRootStore.FlightDetailUIStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // useState keeps the list of the first render for as long as the screen is mounted, even when
  // the detail store moves on to another offer.
  const [journeyStores] = useState(fareRulesUIStore.journeyStores); // a detail above this screen brings its own
  // Asks for all the journeys again, also those that had loaded. The calls run side by side, and
  // their flags drive the display.
  const fetchAgain = () => {
    for (const journey of journeyStores) void journey.fetchFareRules();
  };
  // One journey still loading is enough to wait. With one failed and one loading the skeletons
  // stay, and the failure shows once the second is done.
  const isWaiting = journeyStores.some(({ isLoading, hasFailed }) => isLoading && !hasFailed);
  // Excludes waiting, so exactly one of the three blocks below is drawn.
  const hasFailed = !isWaiting && journeyStores.some((journey) => journey.hasFailed);
  return (
    <View style={styles.screen}>
      <DetailPage>
        {isWaiting && Array.from({ length: 6 }, (_, n) => <RuleSkeleton key={String(n)} />)}
        {hasFailed && <LoadFailed title={t('flight.detail.fare.rules.failed')} onRetry={fetchAgain} />}
        {!isWaiting &&
          !hasFailed &&
          journeyStores.map(({ journeyIndex, rulesText }) => (
            <Text key={journeyIndex} style={styles.rules}>
              {rulesText}
            </Text>
          ))}
      </DetailPage>
      <FixBottomView>
        <Button type="solid" size="large" text={t('common.button.back')} onPress={() => navigation.goBack()} />
      </FixBottomView>
    </View>
  );
});

/**
 * Three text lines under a heading, the last one shorter as at the end of a paragraph: 180 wide
 * when the others are 300. The lowest bar ends at 66 + 12 = 78, inside the height of 84.
 */
function RuleSkeleton() {
  const width = CM.screenWidth() - MAIN_PADDINGHORIZONTAL_LR;
  return (
    <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={84}>
      <Rect x={0} y={0} width={120} height={16} rx={6} />
      <Rect x={0} y={26} width={width} height={12} rx={6} />
      <Rect x={0} y={46} width={width} height={12} rx={6} />
      <Rect x={0} y={66} width={0.6 * width} height={12} rx={6} />
    </Skeleton>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  rules: { fontSize: FontManager.textSmall, lineHeight: 24, color: typography.textPrimary },
}));
