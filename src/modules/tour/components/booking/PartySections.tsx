/*
 * Lays out the people of a booking as a column of titled sections, from a `BookingParty` that it
 * only reads. The contact is shown for every booking, while the other sections depend on what the
 * party holds. `isGrey` is passed down to each card, row and text, so that the whole block fades
 * together; the section titles keep their colour.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { ContactCard } from '@/modules/checkout/components/ContactCard';
import { IconRow } from '@/modules/checkout/components/IconRow';
import { Section } from '@/modules/checkout/components/Section';
import type { BookingParty } from '../../models/booking/TourBookingRecord';
import { FramedText } from './FramedText';
import { TaxAddress } from './TaxAddress';

type Props = { party: BookingParty; isGrey?: boolean };

/** The contact, the travellers and their wishes. What a booking lacks is left out. */
export function PartySections({ party, isGrey }: Props) {
  // `travelers` has to be an array, even for nobody, because its length is read without a test.
  const { travelers, specialReq, taxInvoice } = party;
  const { t } = useTranslation();
  const { icon16 } = ImageManager.v2;
  // The tests differ with the values. An empty list is caught by its length, and `!!` turns an
  // empty request into false, as a bare string may not stand outside a `Text` in React Native.
  return (
    <>
      <Section title={t('tour.booking.contract.info.title')}>
        <ContactCard
          name={party.contractFullName}
          tag={t('tour.booking.contract.info.title')}
          email={party.contractEmail}
          phone={party.contractPhoneNumbers}
          lines={[{ picture: icon16.Line_icon_16px, text: party.contractLine }]}
          isGrey={isGrey}
        />
      </Section>
      {travelers.length > 0 && (
        <Section title={`${t('tour.traveler.text')} (${travelers.length})`}>
          {travelers.map(({ name }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may share a name, and they keep their places
            <IconRow key={place} icon={icon16.User_Fill_16px} text={name} endIcon={icon16.more_16px} isGrey={isGrey} />
          ))}
        </Section>
      )}
      {!!specialReq && (
        <Section title={t('tour.special.request.title')}>
          <FramedText text={specialReq} isGrey={isGrey} />
        </Section>
      )}
      {taxInvoice && (
        <Section title={t('tour.tax.invoice.address.title')}>
          <TaxAddress {...taxInvoice} isGrey={isGrey} />
        </Section>
      )}
    </>
  );
}
