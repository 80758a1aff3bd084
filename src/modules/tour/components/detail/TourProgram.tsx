/*
 * Lists a tour's days twice, first as an itinerary whose rows open the travel plan and then as a
 * table of meals, with a download button between them. Both lists come from the same array and
 * share Table for their frame and heading band. The button and the opened plan share one download
 * action, which looks up the document's address and hands it to the platform's links.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { PlainCard } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import { links } from '@/platform/links/links';
import { TourAPIServices } from '../../api/TourAPIServices';
import type { TourPackage } from '../../models/detail/TourPackage';
import type { TourParams } from '../../routes';

/**
 * The route's own params type is used, so a change to what the plan screen expects shows up here
 * when types are checked.
 */
type Props = { tour: TourPackage; onOpenPlan: (params: TourParams['TourTravelPlanDetail']) => void };

/**
 * The letter is looked for in a day's meal and the label key names the column. The order here is
 * the order of the columns, in the heading and in the rows alike: a day with B and D lights the
 * first and the third.
 */
const MEALS = [
  ['B', 'tour.title.breakfast'],
  ['L', 'tour.title.lunch'],
  ['D', 'tour.title.dinner'],
] as const;

/** The address of the programme as a document, if there is one that can be opened. */
async function findDocument(tourID: string): Promise<string> {
  // The scheme is tested first, so links.canOpen is asked only about http and https addresses. A
  // response without data or without an address ends in the same empty result as one that cannot
  // be opened. Errors are not caught here and go on to the caller.
  const address = (await TourAPIServices().getPdfUrl(tourID, LocaleManager.locale)).data?.urlDownload ?? '';
  return /^https?:\/\//i.test(address) && (await links.canOpen(address)) ? address : '';
}

/** The days of a tour and their meals, and its programme as a document. */
export const TourProgram = observer(function TourProgram({ tour, onOpenPlan }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon16, commons } = ImageManager.v2;
  // Rows take their position as key, so two entries with the same dayNum do not clash. That
  // position, counted from 0, is also what the plan gets as its starting index, not dayNum.
  const { information: days } = tour;
  // The initialiser runs once per mount. A new object on each render would forget the download
  // that is under way.
  const [download] = useState(() => new OneAtATime());
  // The promise of the address is handed over before it settles, so the wait for the server lies
  // within openOnceKnown and within the run. The button is disabled while isRunning is true, and
  // the observer wrapper is what lets it follow that value.
  const onSubmitDownload = () => void download.run(() => links.openOnceKnown(findDocument(tour.tourID)));
  // In the meals table only a meal that is included gets a role and a label; for the others the
  // difference lies in the greyed picture.
  return (
    <View style={styles.page}>
      <Title type="normal" text={t('tour.title.travel.itinerary')} />
      <Table heads={[t('tour.title.date'), t('tour.title.location')]}>
        {days.map(({ dayNum, title }, n) => (
          <Touchable
            key={String(n)}
            onPress={() => onOpenPlan({ data: days, initailIndex: n, onPressIconRight: onSubmitDownload })}
            style={[styles.row, n > 0 && styles.parted]}
          >
            <Text weight="bold" centered style={styles.quarter}>
              {dayNum}
            </Text>
            <Text numberOfLines={1} style={styles.rest}>
              {title}
            </Text>
            <View style={styles.chevron}>
              <SVGBase xml={icon16.Right_S_16px} />
            </View>
          </Touchable>
        ))}
      </Table>
      <Button
        type="outline"
        size="medium"
        icon={icon16.Download_16px}
        text={t('tour.title.downloadFile')}
        disabled={download.isRunning}
        onPress={onSubmitDownload}
        containerStyle={styles.download}
      />
      <Title type="normal" text={t('tour.title.meal')} />
      <Table heads={[t('tour.title.date'), ...MEALS.map(([, name]) => t(name))]}>
        {days.map(({ dayNum, meal }, n) => (
          <View key={String(n)} style={[styles.row, n > 0 && styles.parted]}>
            <Text weight="bold" centered style={styles.quarter}>
              {dayNum}
            </Text>
            {MEALS.map(([letter, name]) => (
              <View
                key={letter}
                {...(meal.includes(letter) && { accessible: true, role: 'img', accessibilityLabel: t(name) })}
                style={[styles.quarter, styles.meal]}
              >
                <SVGBase
                  xml={meal.includes(letter) ? commons.FoodAndDrink_illus : commons.FoodAndDrink_illus_disable}
                  width={28}
                  height={28}
                />
              </View>
            ))}
          </View>
        ))}
      </Table>
    </View>
  );
});

/** The first column takes a quarter of the width; a single other one takes the rest. */
function Table({ heads, children }: { heads: readonly string[]; children: ReactNode }) {
  // With two heads only the first is centred, and the second starts at the left like the titles
  // under it. With four, all are centred over the meal pictures. The head texts serve as keys, so
  // they must differ from one another.
  const styles = useStyles();
  return (
    <PlainCard style={styles.table}>
      <View style={[styles.row, styles.band]}>
        {heads.map((head, n) => (
          <Text
            key={head}
            weight="semibold"
            centered={n === 0 || heads.length > 2}
            style={[styles.quarter, styles.head]}
          >
            {head}
          </Text>
        ))}
      </View>
      {children}
    </PlainCard>
  );
}

/**
 * Without padding the band reaches the card's edges, and the hidden overflow clips it to the
 * card's shape. In an itinerary row the day takes 25%, the chevron 12.5% and the title the 62.5%
 * between them. Lines are drawn above rows from the second on, as the band already sets off the
 * first.
 */
const useStyles = themedStyles(({ background, icon, typography }) => ({
  page: { gap: 12, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  table: { padding: 0, overflow: 'hidden' },
  band: { minHeight: 40, backgroundColor: icon.fillPrimary },
  head: { color: typography.textWhite },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  parted: { borderTopWidth: 1, borderTopColor: background.disabled },
  quarter: { width: '25%' },
  rest: { flex: 1 },
  chevron: { width: '12.5%', alignItems: 'center' },
  meal: { alignItems: 'center' },
  download: { marginTop: 4, marginBottom: 12 },
}));
