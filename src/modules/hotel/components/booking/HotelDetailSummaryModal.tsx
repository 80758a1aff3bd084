/*
 * Shows the rooms, price lines and total of the pre-booking in a bottom sheet, and keeps the pay
 * button off until the terms are accepted. The component observes the booking store, so a change
 * to the amounts read here draws it again. `priceLines` splits the details into offers, the sum
 * after discount and taxes, and they appear in that order below the rooms. The total does not come
 * from those lines but straight from the store. Paying itself is left to `onSubmit`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { DateManager } from '@/core/locale/DateManager';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { session } from '@/core/session';
import { TermConditionPolicy } from '@/modules/checkout/components/TermConditionPolicy';
import { priceLines } from '../../models/booking/detailsTotalAmount';
import { WrapItemDetail } from '../sections/WrapItem';
import { DetailSummaryContent } from './DetailSummaryContent';
import { RowPrice } from './RowPrice';
import { SurchargeIncludedAndExcluded } from './SurchargeIncludedAndExcluded';

type Props = { visible: boolean; onClose: () => void; onSubmit: () => void };

/** The last look before the booking. Rooms and amounts scroll as one, so that the button fits the smallest screen. */
export const HotelDetailSummaryModal = observer(function HotelDetailSummaryModal({
  visible,
  onClose,
  onSubmit,
}: Props) {
  // The store is read in this render, and that is what lets `observer` follow its fields.
  const { HotelBookingUIStore: store } = useStores().HotelRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // Lives in this component and not in the sheet, so hiding the sheet through `visible` does not
  // clear it. It starts as false, so the pay button is off after each mount.
  const [isAccept, setIsAccept] = useState(false);
  const { detailsTotalAmount: details, currency } = store;
  // This runs on every render, also while `visible` is false, so `hotelBookingDetail` has to exist
  // as soon as the component is mounted.
  const { checkInDate, checkOutDate } = store.dataPreBooking.hotelBookingDetail;
  // Empty `offers` or `taxes` leave out their whole box, which would otherwise stand there blank.
  // `afterDiscount` is compared with undefined instead, so a sum of 0 still gets its row. The rows
  // are keyed by place, so two offers with the same `key` do not clash.
  const { offers, afterDiscount, taxes } = priceLines(details);
  return (
    <ModalBottom visible={visible} onClose={onClose} coverScreen={false}>
      <Title type="normal" text={t('hotel.modal.detail.summary.title')} style={styles.header} />
      <ScrollView
        tabIndex={0}
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.body}
      >
        <DetailSummaryContent
          hotelName={details.hotelName}
          date={DateManager.fullDateFormatInclude(checkInDate, checkOutDate, session.locale)}
          ListRoomSelected={details.roomList}
        />
        {offers.length > 0 && (
          <WrapItemDetail isDisableShowdow isWhiteOverlay style={styles.rows}>
            {offers.map(({ key, amount }, place) => (
              <RowPrice key={String(place)} type="discount" text={key} amount={amount} currency={currency} />
            ))}
          </WrapItemDetail>
        )}
        {afterDiscount !== undefined && (
          <RowPrice type="sum" text={t('hotel.price.after.discount')} amount={afterDiscount} currency={currency} />
        )}
        {taxes.length > 0 && (
          <WrapItemDetail isDisableShowdow isWhiteOverlay style={styles.rows}>
            {taxes.map(({ text, amount }, place) => (
              <RowPrice key={String(place)} text={t(text)} amount={amount} currency={currency} />
            ))}
          </WrapItemDetail>
        )}
        <SurchargeIncludedAndExcluded surcharge={details.surcharge} />
      </ScrollView>
      <TermConditionPolicy context="hotel" isAccept={isAccept} onToggleAccept={() => setIsAccept(!isAccept)} />
      <View style={styles.foot}>
        <BottomPrice total={store.totalPriceSubDiscout} currency={currency} />
        <Button type="solid" size="large" text={t('common.button.pay')} disabled={!isAccept} onPress={onSubmit} />
      </View>
    </ModalBottom>
  );
});

/**
 * The foot of the sheet, outside the scroll view, so the total stays in sight while the rooms
 * scroll. An empty currency drops the second line instead of leaving a blank one.
 */
function BottomPrice({ total, currency }: { total: number; currency: string }) {
  const { t } = useTranslation();
  return (
    <View style={useStyles().total}>
      <TextStyled weight="semibold">{t('hotel.modal.total.amount.title')}</TextStyled>
      <View>
        <TextStyled right testID="stay-total" weight="bold" size="header" color="textComplete">
          {moneyText(total)}
        </TextStyled>
        {!!currency && (
          <TextStyled right weight="bold" size="bage" color="textBody">
            {currency}
          </TextStyled>
        )}
      </View>
    </View>
  );
}

/**
 * `scroll` takes the height of its content and no more, and gives way when the sheet runs short.
 * Without `flexShrink` a long list of rooms would keep its full height and push the foot with the
 * button out of the sheet.
 */
const useStyles = themedStyles(({ background }) => ({
  header: { padding: 16, paddingBottom: 8 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { gap: 12, paddingHorizontal: 16 },
  rows: { gap: 4 },
  foot: { gap: 4, paddingHorizontal: 16, paddingBottom: 16, backgroundColor: background.white, ...shadows.sheet },
  total: { height: 64, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
