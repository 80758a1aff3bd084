/*
 * Puts the whole booking on one screen before payment: items, discounts, contact, visitors and tax
 * invoice, above a bar with the total. Prices are worked out anew on each render from the party's
 * items and the chosen discounts, and the same result feeds the bar, the price details and the
 * summary sheet. The bar's button does not book: it opens the summary sheet, whose own button
 * calls onConfirm. Being an observer, the screen redraws when the store values it reads change.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { Title } from '@/common/components/Base/Title';
import { Popup } from '@/common/components/UI/Popup';
import { PaymentSummaryBar } from '@/common/components/UI/priceBars/PaymentSummaryBar';
import { useStores } from '@/common/functions/hook/useStores';
import { moneyText } from '@/core/locale/moneyText';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { ContactCard } from '@/modules/checkout/components/ContactCard';
import { Section } from '@/modules/checkout/components/Section';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import { RedeemKudoraPointModal } from '@/modules/loyalty/points/components/RedeemKudoraPointModal';
import type { DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import type { BookedItem } from '../../../models/booking/BookedItem';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import { priceBreakdown } from '../../../models/booking/PriceBreakdown';
import { format_phone_numbers, nameWithTitle, type PersonNames, personName } from '../../../models/booking/SavedPerson';
import type { BookingParty } from '../../../stores/booking/BookingParty';
import { BookedCards } from '../BookedCards';
import { PriceBreakdownView } from '../price/PriceBreakdownView';
import { VisitorSection } from '../VisitorSection';
import { ActivitiesOption } from './ActivitiesOption';
import { ActivitiesPriceDetailComfirm, type TermsProps } from './ActivitiesPriceDetailComfirm';
import { ActivitiesTaxAddress } from './ActivitiesTaxAddress';
import { ActivitiesVisitorDisplay } from './ActivitiesVisitorDisplay';

type Props = {
  party: BookingParty;
  labels: BookingLabels;
  /**
   * Supplies the discount for the prices, decides whether the row of points is shown, and gives
   * the points popup its props.
   */
  discounts: DiscountStore;
  /** Stands above the row of the points. */
  couponRow: ReactNode;
  /** When absent, only the visitors are named with their titles. */
  names?: PersonNames;
  /** Each item's visitors stand under the name of its package, and there is no heading above the options. */
  byPackage?: boolean;
  /** With it, discounts are shown against this amount, not against the list price. */
  basePrice?: number;
  /** A discount as large as the price leaves nothing to pay. */
  canBeFree?: boolean;
  /** Without it the price details have no box of fees. */
  fee?: number;
  /** Marks each package in the price details. */
  rowIcon?: string;
  /** Follows the visitors of an item. */
  renderExtras?: (item: BookedItem) => ReactNode;
  /**
   * Passed on to the summary sheet, which supplies the acceptance and the way to close itself.
   */
  renderTerms: (terms: TermsProps) => ReactNode;
  /** A booking is under way. */
  isBooking: boolean;
  onConfirm: () => void;
};

/** The last step before the payment: a look at everything, the discounts, and the booking itself. */
export const ConfirmationView = observer(function ConfirmationView(props: Props) {
  const { party, labels, discounts, couponRow, renderExtras, renderTerms, isBooking, onConfirm } = props;
  // The default for names applies as a whole, so a caller that passes names has to give both the
  // contact's and the visitor's.
  const { names = { contact: personName, visitor: nameWithTitle }, byPackage, basePrice, fee } = props;
  const { isAuthenticated } = useStores().AuthStore;
  const { t } = useTranslation();
  // One value for three overlays, so that no two of them can be open at once. Undefined means that
  // none is.
  const [open, setOpen] = useState<'detail' | 'summary' | 'points'>();
  const close = () => setOpen(undefined);
  const { items, contact, taxAddress } = party;
  const { confirmation } = labels;
  const { currency } = CurrencyManager;
  // The strategy is read during the render, so choosing or dropping a discount updates every
  // amount below. The rows must keep the order of items, because the summary sheet matches them by
  // position.
  const prices = priceBreakdown(items, isAuthenticated, discounts.discountStrategy.toValue(), props.canBeFree);
  const { total, kudora } = prices;
  // A basePrice of 0 still counts as given, as the fallback to totalBase is for an absent one.
  const fullPrice = basePrice ?? prices.totalBase;
  // Stays empty while no points are redeemed, and the option then shows its placeholder instead.
  const points = kudora && t(labels.price.points, { value: NumberFormat.numberWithCommas(kudora.pointToUse, false) });

  // The full price is blanked when it equals the total, so that the bar doesn't show the same
  // amount twice: 1200 against a total of 1000 is passed on, 1000 against 1000 is not. Submitting
  // from the bar is blocked while a booking runs or the tax address is incomplete. The popup's
  // visible and onClose follow the spread of pointsPopup, so the state here decides when it opens.
  const footer = (
    <>
      <PaymentSummaryBar
        dataContent={{
          totalPrice: moneyText(total),
          fullPrice: fullPrice === total ? '' : moneyText(fullPrice),
          currency,
        }}
        textBtn={t(confirmation.button)}
        disabledSubmit={isBooking || taxAddress.isIncomplete}
        onPress={() => setOpen('detail')}
        onSubmit={() => setOpen('summary')}
      />
      <Popup visible={open === 'detail'} onClose={close}>
        <PriceBreakdownView prices={prices} labels={labels.price} fee={fee} rowIcon={props.rowIcon} />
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
        totalAmount={total}
      />
    </>
  );
  // Visitors who are not known yet are skipped, but the others keep their position as key: with
  // the second of three missing, the keys are 0 and 2. The activity's name and date are added to
  // the visitors' sections when there are several items. The row of points needs both that the
  // traveller has points and that they can be used with the present discounts.
  return (
    <StepFrame isUnderHeader steps={labels.steps} currentStep={1} footer={footer}>
      <BookedCards
        heading={t(confirmation.header)}
        items={items}
        footerLabel={labels.cardFooter}
        countLabel={labels.itemCount}
      />
      {!byPackage && <Title type="normal" text={t(labels.myDetail)} />}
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
            name={names.contact(contact)}
            email={contact.email}
            phone={format_phone_numbers(contact.phoneNumber)}
            tag={t(confirmation.contactTag)}
          />
        </Section>
      )}
      {items.map((item) => (
        <VisitorSection
          key={item.key}
          item={item}
          heading={t(confirmation.visitors)}
          byPackage={byPackage}
          isOneOfSeveral={items.length > 1}
        >
          {party.visitorsOf(item).map(
            (person, position) =>
              person && (
                // biome-ignore lint/suspicious/noArrayIndexKey: a visitor is known by their position
                <ActivitiesVisitorDisplay key={position} name={names.visitor(person)} />
              ),
          )}
          {renderExtras?.(item)}
        </VisitorSection>
      ))}
      <ActivitiesTaxAddress store={taxAddress} labels={labels.tax} />
    </StepFrame>
  );
});
