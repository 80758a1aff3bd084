/*
 * Sums up the priced car before booking and lets the customer go on once the terms are accepted.
 * Price, add-ons, discounts and total come from the confirm store, places and times from the
 * selected car, and the observer keeps both current while the sheet is open. The rows scroll,
 * while terms, total and button stay in view beneath them. Nothing is reserved here: the button
 * only leads to the confirmation page.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { LinkingManager } from '@/core/navigation/LinkingManager';
import { Car } from '../../routes';
import { CardWhiteBg } from '../cards';
import { daysText } from '../carTexts';
import { AddOnLines, DiscountLines, PriceInfoCar } from '../price/PriceInfoCar';
import { SheetHead } from '../price/SheetHead';
import { TotalRow } from '../price/TotalRow';
import { useCarStyles } from '../useCarStyles';
import { RowDropDown, RowDropDownDetail } from './RowDropDown';

/** All that is about to be booked, once more, and the terms to accept. */
export const CarSummarySheet = observer(function CarSummarySheet() {
  const { CarRootStore, ModalStore } = useStores();
  // The lines and the total are taken from the same priced car, so they belong to one calculation.
  // The amount in the heading of the first row comes from the add-on store instead; whoever
  // changes the pricing has to keep the two in step.
  const { model, days, price, currency, addOns, discounts, total } = CarRootStore.CarComfirmUIStore.pricedCar;
  // Place and time form the two lines under pick-up and drop-off.
  const { addressPickup, start, addressDropOff, end } = CarRootStore.CarSelectedUIStore.carData;
  const { t } = useTranslation();
  const { bottom } = useInsets();
  const car = useCarStyles();
  const styles = useStyles();
  // Lives only in this mounted sheet and starts unticked, so a sheet that is mounted anew asks for
  // consent again. The booking button stays disabled until it is true.
  const [isAccepted, setAccepted] = useState(false);

  const book = () => {
    // The sheet lies in a modal outside the page, so moving on does not by itself close it.
    // Closing comes first, to keep it from covering the page that opens next.
    ModalStore.setVisible('fromBottom', false);
    DeeplinkManager.navigation.navigate(Car.CarComfirmtion);
  };
  return (
    <View style={styles.sheet}>
      <SheetHead title={t('car.rental.DetailSummary')} />
      <ScrollView contentContainerStyle={styles.rows}>
        <RowDropDown
          title={model}
          subTitle={[daysText('car.rental.numberDay', days)]}
          price={CarRootStore.CarAddOnUIStore.getAmountNumber}
          currency={currency}
        >
          <RowDropDownDetail title={t('car.rental.filterType1')}>
            <PriceInfoCar name={daysText('carRental.car.CarRentalDay', days)} price={price} currency={currency} />
          </RowDropDownDetail>
          {addOns.length > 0 && (
            <RowDropDownDetail title={t('carRentel.model.addons')}>
              <AddOnLines lines={addOns} />
            </RowDropDownDetail>
          )}
        </RowDropDown>
        <RowDropDown title={t('car.rental.PickUp')} subTitle={[addressPickup, start]} />
        <RowDropDown title={t('car.rental.DropOff')} subTitle={[addressDropOff, end]} />
        {discounts.length > 0 && (
          <CardWhiteBg style={styles.discounts}>
            <DiscountLines lines={discounts} />
          </CardWhiteBg>
        )}
      </ScrollView>
      <HairlineDivider />
      <View style={[car.row, styles.terms]}>
        <CheckBox text={t('car.rental.TermsConditions')} value={isAccepted} onPress={() => setAccepted(!isAccepted)} />
        <Button
          type="clear"
          size="small"
          underline
          text={t('car.rental.Conditions')}
          onPress={() => LinkingManager.openUrl(ConfigurationManager.get('app.termcondition.url'))}
        />
      </View>
      <TotalRow total={total} currency={currency} hasDepositNote />
      <View style={[styles.strip, { paddingBottom: bottom + 16 }]}>
        <Button
          type="solid"
          mode="dark"
          size="large"
          text={t('car.rental.Booking')}
          disabled={!isAccepted}
          onPress={book}
        />
      </View>
    </View>
  );
});

/**
 * The negative side margin of `strip` pushes its colour out over the side padding around it, and
 * its own padding of the same size moves the button back in line. The bottom padding is set in the
 * component because it depends on the device: an inset of 34 gives 50.
 */
const useStyles = themedStyles(({ button }) => ({
  sheet: { flexShrink: 1 },
  rows: { gap: 12, paddingBottom: 12 },
  discounts: { marginTop: 0 },
  terms: { flexWrap: 'wrap', gap: 4, marginTop: 12 },
  strip: {
    marginTop: 12,
    marginHorizontal: -MAIN_PADDINGHORIZONTAL,
    padding: MAIN_PADDINGHORIZONTAL,
    backgroundColor: button.primaryNormal,
  },
}));
