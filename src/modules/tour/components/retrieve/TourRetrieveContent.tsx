/*
 * Lays out a found booking as a scrolling page: heading with status, tour card, table of
 * instalments, the party's sections, and a popup with the price breakdown. `booking` and `status`
 * come in as props, while `store` answers what can change meanwhile: whether the page is loading
 * or locked, and which instalments can be paid. As an observer the component draws again when such
 * values change. Paying and leaving for the tour's details are passed to the caller; only the
 * popup's open state is kept here.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { useTranslation } from '@/core/locale/useTranslation';
import { sumOf } from '@/core/sumOf';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { TotalRow } from '@/modules/checkout/components/price/TotalRow';
import { Section } from '@/modules/checkout/components/Section';
import type { TourBookingRecord } from '../../models/booking/TourBookingRecord';
import type { Installment } from '../../models/retrieve/InstallmentPlan';
import type { TourBookingStatus } from '../../models/retrieve/tourBookingStatus';
import type { TourRetrieveStore } from '../../stores/retrieve/TourRetrieveStore';
import { DiscountRow } from '../booking/DiscountRow';
import { LineRows } from '../booking/LineRows';
import { PartySections } from '../booking/PartySections';
import { PriceDetails } from '../booking/PriceDetails';
import { PricePopup } from '../booking/PricePopup';
import { TourHeading } from '../booking/TourHeading';
import { TourShowcaseCard } from '../booking/TourShowcaseCard';
import { InstallmentRow } from './InstallmentRow';
import { Table } from './Table';
import { useStatusStyle } from './useStatusStyle';

type Props = {
  store: TourRetrieveStore;
  booking: TourBookingRecord;
  /**
   * Picks the heading's line and the tag in the card. 'Passed' also greys the party's sections,
   * even when the store is not locked.
   */
  status: TourBookingStatus;
  /**
   * Reaches a row only where `store.canPay` accepts its instalment. The other rows get `undefined`
   * and are drawn as plain views that cannot be pressed.
   */
  onPay: (installment: Installment) => void;
  /**
   * Handed to the tour card, which is told through `disableAll` when the store is locked.
   */
  toDetailReadonly: () => void;
};

/** A booked tour that was found: where it stands, how it is paid, and who travels. */
export const TourRetrieveContent = observer(function TourRetrieveContent(props: Props) {
  const { store, booking, status, onPay, toDetailReadonly } = props;
  // `installment` is the whole plan here. It is renamed because the table below uses that name for
  // a single entry.
  const { bookingCode, days, nights, showcase, listItems, party, installment: plan, total } = booking;
  const { t } = useTranslation();
  const { titleStatus, extendsShowcaseComponent } = useStatusStyle();
  // Turned on by the link in the tour card, which is left out when the booking has no code.
  const [showsPrices, setShowsPrices] = useState(false);
  // Text, icon and colour of the heading's status line. The first day of the trip counts only for
  // an upcoming tour.
  const line = titleStatus(status, showcase.periodStart);
  // Zero or missing days give an empty text instead of "0 days"; nights work the same way. The two
  // are joined by a space and trimmed, so a trip with days but no nights leaves no blank at the
  // end, and one with neither gives an empty duration.
  const displayDay = days ? `${days} ${t('tour.detail.unit.day.text')}` : '';
  const displayNight = nights ? `${nights} ${t('tour.detail.unit.night.text')}` : '';
  // The discount is not read from the booking but worked out as what the listed items cost beyond
  // the total. Items of 600 and 400 with a total of 900 give 100. At zero or below no discount row
  // is drawn, so a total above the sum of the items shows no negative discount.
  const discount = sumOf(listItems.values(), (item) => item.total) - total;
  // Rows are numbered by their place in the plan, counted from 1, so the order of
  // `installmentDataTable` decides which number an expired instalment names in its notice. `refNo`
  // is the key and has to be unique within the plan.
  return (
    <ScrollViewWapper
      useInsetBottom
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={store.status === 'loading'} onRefresh={store.refetch} />}
    >
      <MainLayout style={styles.body}>
        <Section>
          <TourHeading title={t('tour.booking.state.first.title')} duration={`${displayDay} ${displayNight}`.trim()}>
            <View style={styles.status}>
              <SVGBase xml={line.icon} width={16} height={16} color={line.color} />
              <Text style={styles.statusText}>{line.text}</Text>
            </View>
          </TourHeading>
          <TourShowcaseCard
            {...showcase}
            disableAll={store.isLocked}
            retrieveExtendedComponent={extendsShowcaseComponent(status, bookingCode, () => setShowsPrices(true))}
            onPress={toDetailReadonly}
          />
        </Section>
        <Table
          headerText={[
            t('tour.installment.header.name'),
            t('tour.installment.header.due'),
            t('tour.installment.header.amount'),
          ]}
          rowData={plan.installmentDataTable.map((installment, place) => (
            <InstallmentRow
              key={installment.refNo}
              installment={installment}
              sequence={place + 1}
              isLocked={store.isLocked}
              onPress={store.canPay(installment) ? () => onPay(installment) : undefined}
            />
          ))}
          resultRow={
            <TotalRow
              title={t('tour.detail.summary.modal.title')}
              total={plan.totalInstallment}
              isGrey={store.isLocked}
            />
          }
        />
        <PartySections party={party} isGrey={store.isLocked || status === 'Passed'} />
      </MainLayout>
      <PricePopup visible={showsPrices} onClose={() => setShowsPrices(false)}>
        <PriceDetails total={total}>
          <PriceBox caption={`${t('tour.reservation.booking.number')} ${bookingCode}`}>
            <LineRows items={listItems} />
            {discount > 0 && <DiscountRow text={t('flight.modal.details.special.offer')} amount={discount} />}
          </PriceBox>
        </PriceDetails>
      </PricePopup>
    </ScrollViewWapper>
  );
});

/**
 * `flex: 1` lets a long status text wrap beside its icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  body: { gap: 20, paddingTop: 8 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  statusText: { flex: 1 },
});
