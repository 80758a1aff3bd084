/*
 * Shows one passenger's bought extra of a kind and, where the choice may be opened, makes the
 * whole card the button for it. Two questions are kept apart: whether the kind is offered decides
 * the text, and whether the card opens decides the press and the arrow. Loading overrides the text
 * and its highlight but leaves the press working.
 */
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import type { BookingInfo } from '../../../models/booking/BookingInfo';
import type { SSRModel } from '../../../models/booking/SSRModel';
import type { AddonKind } from '../../models/addonKinds';
import { shortName } from '../../models/addonTexts';
import { PassengerHeading } from '../PassengerHeading';

type Props = {
  bookingInfo: BookingInfo;
  ssrType: AddonKind;
  /** What is bought of the kind. */
  selectItems: readonly SSRModel[];
  loading?: boolean;
  typeIndex: string;
  /** Opens although nothing is offered. */
  ignoreAvailable?: boolean;
  onPress: () => void;
};

/** What a passenger has bought of a kind on one journey. It opens the choice. */
export function PassengerCard(props: Props) {
  const { bookingInfo, ssrType, selectItems, loading, typeIndex, ignoreAvailable, onPress } = props;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const { passenger } = bookingInfo;
  // Tests for the category's key and not for its contents, so a category present with an empty
  // list counts as offered.
  const isOffered = ssrType in bookingInfo.availableSSRsToPurchaseGroupedByCategory;
  // The override affects opening alone: a passenger without offers then gets an arrow and a press,
  // while the status still says not available.
  const opens = isOffered || ignoreAvailable;
  // The card has room for one extra, so the first stands for the list; an empty list leaves this
  // undefined.
  const [bought] = selectItems;
  // Availability is asked first. An offered kind then shows the bought extra's text, or that
  // nothing is selected.
  const status = isOffered
    ? (bought?.displayValue ?? t('flight.add.on.text.not.selected'))
    : t('flight.add.on.text.not.available');
  return (
    <Card testID="passenger" radiusSize="large" onPress={opens ? onPress : undefined} style={styles.card}>
      <PassengerHeading passenger={passenger} name={shortName(passenger).toUpperCase()} typeIndex={typeIndex}>
        {opens && <SVGBase xml={ImageManager.v2.icon16.Down_16px} color={icon.fillPrimary} />}
      </PassengerHeading>
      <TextStyled weight="semibold" color={bought && !loading ? 'textComplete' : 'textBody'}>
        {loading ? t('loading.page.text') : status}
      </TextStyled>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
