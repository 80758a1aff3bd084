/*
 * Lets one passenger pick from a kind's offers on one journey, with the present pick named above
 * the list. A press on an offer goes to the kind's store at once, and the working choices read
 * back from the row decide the underline and the status text. The button at the bottom submits
 * through the store and then closes, while the other ways out skip the submit.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { translatedTypeIndex } from '../../models/addonTexts';
import { sampleSSRs } from '../../models/sampleSSRs';
import type { PassengerRow } from '../../stores/AddonUIStore';
import type { JourneyTab } from '../KindFrame';
import { OfferList } from '../OfferList';
import { PassengerModalSelect } from '../PassengerModalSelect';
import { useAddons } from '../useAddons';
import { useIconAddon } from '../useIconAddon';

/** The kinds of which one of several offers is picked. */
export type ChoiceKind = 'BAGGAGE' | 'BAGGAGE_SPECIAL' | 'MEAL';

type Props = { SSRType: ChoiceKind; tab: JourneyTab; row: PassengerRow; isVisible: boolean; onClose: () => void };

/**
 * Serves twice: in the popup's label for a screen reader, and as the caption before the pick.
 */
const CAPTIONS = {
  BAGGAGE: 'flight.add.on.baggage.checked',
  BAGGAGE_SPECIAL: 'flight.add.on.baggage.special.checked',
  MEAL: 'flight.add.on.meal.checked',
};
/**
 * Used when one fare covers both ways, in one place per kind: for special baggage it replaces the
 * caption before the pick, for the others the direction under the journey's title.
 */
const BOTH_WAYS = 'add.on.depart.return.flight.short';

/** A passenger's offers on one journey. Closed in any way but by its button, it leaves the pick unbought. */
export const ChoiceModal = observer(function ChoiceModal({ SSRType, tab, row, isVisible, onClose }: Props) {
  const store = useAddons().addonItemUIStore[SSRType];
  const { t } = useTranslation();
  const icon = useIconAddon(SSRType);
  // The direction's value becomes part of a translation key below, so a new direction needs its
  // own text there.
  const { direction, isSameBooking, tabtitle } = tab;
  const isSpecial = SSRType === 'BAGGAGE_SPECIAL';
  const picks = row.working.choices(direction)[SSRType];
  // Names the first pick alone, for special baggage without its price. With no pick this is
  // undefined, and the status falls back to the text for nothing selected.
  const picked = isSpecial ? picks[0]?.displayValueWithoutPrice : picks[0]?.displayValue;
  // Only a developer's switch opens it for somebody without offers.
  const offers =
    row.bookingInfo.availableSSRsToPurchaseGroupedByCategory[SSRType] ??
    (SSRType === 'BAGGAGE' ? [] : sampleSSRs(SSRType));
  // The check keeps a press that lands after the dialog was told to close from submitting again.
  // The submit is not awaited: the dialog closes at once, and the passenger's card shows the
  // store's loading state meanwhile.
  const buy = () => {
    if (isVisible) void store?.onSubmit();
    onClose();
  };
  return (
    <PassengerModalSelect
      isVisible={isVisible}
      onClose={onClose}
      title={t(CAPTIONS[SSRType])}
      passenger={row.passenger}
      typeIndex={translatedTypeIndex(row)}
    >
      <View style={styles.status}>
        <View style={styles.picked}>
          <TextStyled>{`${t(isSameBooking && isSpecial ? BOTH_WAYS : CAPTIONS[SSRType])}:`}</TextStyled>
          <TextStyled weight={picked ? 'semibold' : 'regular'} color={picked ? 'textComplete' : 'textBody'}>
            {picked ?? t('flight.add.on.text.not.selected')}
          </TextStyled>
        </View>
        <View style={styles.journey}>
          <TextStyled right weight="semibold" numberOfLines={1}>
            {tabtitle}
          </TextStyled>
          <TextStyled right color="textBody">
            {t(isSameBooking && !isSpecial ? BOTH_WAYS : `add.on.${direction}.flight.short`)}
          </TextStyled>
        </View>
      </View>
      <OfferList
        offers={offers}
        picks={picks}
        columns={SSRType === 'MEAL' ? 1 : 2}
        picture={icon}
        pictureSize={50}
        onPick={(offer) => store?.onSelectitem(direction, row.passenger, offer)}
      />
      <Button
        type="solid"
        size="medium"
        text={SSRType === 'MEAL' ? 'Done' : t('flight.add.on.done.text')}
        onPress={buy}
        containerStyle={styles.done}
      />
    </PassengerModalSelect>
  );
});

const styles = StyleSheet.create({
  status: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  picked: { flex: 1 },
  journey: { maxWidth: '45%' },
  done: { width: '50%', alignSelf: 'center', marginVertical: 16 },
});
