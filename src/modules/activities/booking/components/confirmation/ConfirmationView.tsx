/*
 * Shows the whole booking before payment and leads the traveller to confirm it. Items, contact and
 * visitors come from the party, and the chosen discounts from the discount store; one price
 * breakdown is worked out from them on each render and feeds the payment bar, the price popup and
 * the final sheet. The bar's submit button only opens that sheet, and onConfirm is reached from
 * there once the terms are accepted. As an observer, the view renders again when observable values
 * it has read change.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { Title } from '@/common/components/Base/Title';
import { Popup } from '@/common/components/UI/Popup';
import { PaymentSummaryBar } from '@/common/components/UI/priceBars/PaymentSummaryBar';
import { useStores } from '@/common/functions/hook/useStores';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { ContactCard } from '@/modules/checkout/components/ContactCard';
import { IconRow } from '@/modules/checkout/components/IconRow';
import { Section } from '@/modules/checkout/components/Section';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import { RedeemKudoraPointModal } from '@/modules/loyalty/points/components/RedeemKudoraPointModal';
import { moneyText } from '@/modules/payment/models/moneyText';
import type { DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import type { BookedItem } from '../../models/BookedItem';
import type { BookingLabels } from '../../models/BookingLabels';
import { priceBreakdown } from '../../models/PriceBreakdown';
import { format_phone_numbers, personName, type SavedPerson, titledName } from '../../models/SavedPerson';
import type { ActivitiesTaxAddressStore } from '../../stores/ActivitiesTaxAddressStore';
import type { BookingParty } from '../../stores/BookingParty';
import { BookedCards } from '../BookedCards';
import { ItemBox } from '../price/ItemBox';
import { PriceBreakdownView } from '../price/PriceBreakdownView';
import { ActivitiesOption } from './ActivitiesOption';
import { ActivitiesPriceDetailComfirm, type TermsProps } from './ActivitiesPriceDetailComfirm';
import { ActivitiesTaxAddress } from './ActivitiesTaxAddress';

type Props = {
  /**
   * Gives the items, the contact, who may still be absent, and the visitors of each item.
   */
  party: BookingParty;
  labels: BookingLabels;
  discounts: DiscountStore;
  /** Stands above the row of the points. */
  couponRow: ReactNode;
  taxAddress: ActivitiesTaxAddressStore;
  /** How the contact is named; without their title when absent. */
  nameOf?: (person: SavedPerson) => string;
  /** With it, discounts are shown against this amount, not against the list price. */
  basePrice?: number;
  /** Without it the price details have no box of fees. */
  fee?: number;
  /** Follows the visitors of an item. */
  renderExtras?: (item: BookedItem) => ReactNode;
  /**
   * Passed on to the final sheet, which holds the accepted state and supplies it to this function.
   */
  renderTerms: (terms: TermsProps) => ReactNode;
  /** A booking is under way. */
  isBooking: boolean;
  /**
   * Called after the final sheet has been closed, not by the button of the payment bar.
   */
  onConfirm: () => void;
};

/** The last step before the payment: a look at everything, the discounts, and the booking itself. */
export const ConfirmationView = observer(function ConfirmationView(props: Props) {
  const { party, labels, discounts, couponRow, taxAddress, renderExtras, renderTerms, isBooking, onConfirm } = props;
  // Only nameOf has a default here. An absent basePrice falls back to the list price or the total
  // further down, and fee goes to the price popup as it is.
  const { nameOf = personName, basePrice, fee } = props;
  const { isAuthenticated } = useStores().AuthStore;
  const { t } = useTranslation();
  // One value stands for the price popup, the final sheet and the points popup, so no two of them
  // can be open together. Undefined means that all are closed.
  const [open, setOpen] = useState<'detail' | 'summary' | 'points'>();
  const close = () => setOpen(undefined);
  const { items, contact } = party;
  const { confirmation } = labels;
  const { currency } = CurrencyManager;
  // Depends on whether the traveller is signed in as well as on the items and discounts, so
  // signing in while this step is open can change the prices shown.
  const prices = priceBreakdown(items, isAuthenticated, discounts.discountStrategy.toValue());
  const { total, kudora } = prices;
  // The amount the total is compared with. At 1000 against a total of 900 the bar gets both
  // figures; when the two are equal it gets an empty text, so that no discount is suggested where
  // there is none.
  const fullPrice = basePrice ?? prices.totalBase;
  // When no points are used, the missing kudora passes through and the row below falls back to its
  // placeholder. Otherwise the label carries the number of points, formatted with commas.
  const points = kudora && t(labels.price.points, { value: NumberFormat.numberWithCommas(kudora.pointToUse, false) });

  // Pressing the bar opens the price details, while its submit button opens the final sheet and is
  // disabled during a booking, so a second one cannot be started from it. The points popup works
  // from basePrice where there is one, and from the discounted total otherwise. Its visible and
  // onClose stand after the spread, so they win over values of the same name in pointsPopup.
  const footer = (
    <>
      <PaymentSummaryBar
        dataContent={{
          totalPrice: moneyText(total),
          fullPrice: fullPrice === total ? '' : moneyText(fullPrice),
          currency,
        }}
        textBtn={t(confirmation.button)}
        disabledSubmit={isBooking}
        onPress={() => setOpen('detail')}
        onSubmit={() => setOpen('summary')}
      />
      <Popup visible={open === 'detail'} onClose={close}>
        <PriceBreakdownView prices={prices} labels={labels.price} fee={fee} />
      </Popup>
      <ActivitiesPriceDetailComfirm
        visible={open === 'summary'}
        onClose={close}
        items={items}
        prices={prices}
        labels={labels}
        renderTerms={renderTerms}
        onPress={onConfirm}
      />
      <RedeemKudoraPointModal
        {...discounts.pointsPopup}
        visible={open === 'points'}
        onClose={close}
        currency={currency}
        totalAmount={basePrice ?? total}
      />
    </>
  );
  // The points row appears only if the discount store both has points and allows them with the
  // current choice. The contact's section is left out while there is no contact. An item's name
  // and date are repeated above its visitors only when there are several items to tell apart. A
  // visitor's place may still be empty: it draws no row, and the others keep their position as
  // key, so with places 0 and 2 filled the keys are 0 and 2.
  return (
    <StepFrame isUnderHeader steps={labels.steps} currentStep={1} footer={footer}>
      <BookedCards
        heading={t(confirmation.header)}
        items={items}
        footerLabel={labels.cardFooter}
        countLabel={labels.itemCount}
      />
      <Title type="normal" text={t(labels.myDetail)} />
      <Section title={t(confirmation.options)}>
        {couponRow}
        {discounts.hasKudoraPoint && discounts.availableWithKudora && (
          <ActivitiesOption
            title={points ?? t(confirmation.pointsPlaceholder)}
            isChosen={!!kudora}
            onPress={() => setOpen('points')}
          />
        )}
      </Section>
      {contact && (
        <Section title={t(confirmation.contact)}>
          <ContactCard
            name={nameOf(contact)}
            email={contact.email}
            phone={format_phone_numbers(contact.phoneNumber)}
            tag={t(confirmation.contactTag)}
          />
        </Section>
      )}
      {items.map((item) => (
        <Section key={item.key} title={t(confirmation.visitors)}>
          {items.length > 1 && <ItemBox description={item.activityName} date={item.serviceDate} />}
          {party.visitorsOf(item).map(
            (person, position) =>
              person && (
                <IconRow
                  // biome-ignore lint/suspicious/noArrayIndexKey: a visitor is known by their position
                  key={position}
                  icon={ImageManager.v2.icon16.User_Fill_16px}
                  text={titledName(person.title?.title, personName(person))}
                />
              ),
          )}
          {renderExtras?.(item)}
        </Section>
      ))}
      <ActivitiesTaxAddress store={taxAddress} labels={labels.tax} />
    </StepFrame>
  );
});
