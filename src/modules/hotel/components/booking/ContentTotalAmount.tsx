/*
 * Breaks a stay's price down into rooms, offers, the sum after discount, taxes, the payment fee
 * and surcharges, with the total below. `priceLines` works out the offers, taxes and discounted
 * sum; the other amounts are read from the details as they are, and nothing is added up here.
 * `isModel` changes the look and the scrolling, while `isShowPaymentFree` changes which total is
 * shown.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { type DetailsTotalAmount, priceLines } from '../../models/booking/detailsTotalAmount';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';
import { WrapItemDetail } from '../sections/WrapItem';
import { RowPrice } from './RowPrice';
import { SurchargeIncludedAndExcluded } from './SurchargeIncludedAndExcluded';

/**
 * Both flags are optional, but their defaults differ: `isModel` is on unless turned off,
 * `isShowPaymentFree` is off unless set.
 */
type Props = {
  detailsTotalAmount: DetailsTotalAmount;
  /** In a pop-up its blocks are shaded and scroll; on a page they are plain. */
  isModel?: boolean;
  /** It is paid: the fee of the payment is told, and is in the total. */
  isShowPaymentFree?: boolean;
};

/** How the price of a stay comes about. */
export function ContentTotalAmount({ detailsTotalAmount: details, isModel = true, isShowPaymentFree }: Props) {
  const { t } = useTranslation();
  const { hotelName, roomList, price, surcharge } = details;
  const { currency, processingFee, receivedTotalAmount, strikethroughPrice } = price;
  // Empty lists hide their blocks, heading included. `afterDiscount` is compared with `undefined`,
  // so a sum of 0 is still shown.
  const { offers, afterDiscount, taxes } = priceLines(details);
  // The old price is struck out only when a received total is known and is lower: 900 against 1000
  // shows (1000) struck through, while equal amounts or a missing total show none. This does not
  // depend on `isShowPaymentFree`.
  const isStruck = receivedTotalAmount !== undefined && receivedTotalAmount < strikethroughPrice;
  // After payment the received amount is the total, or 0 when it is missing; before it, the net
  // price. The fee block below follows the same flag, so a fee is listed only beside the received
  // total.
  const total = isShowPaymentFree ? (receivedTotalAmount ?? 0) : price.netPrice;
  // Rows are keyed by their place, since two rooms or offers may carry the same text. They hold no
  // state here that could end up on the wrong row.
  const blocks = (
    <View style={styles.blocks}>
      <Block title={hotelName} isShaded={isModel}>
        {roomList.map(({ name, numberOfRooms, priceDisplay_detailSummary: amount }, place) => (
          <RowPrice
            key={String(place)}
            numberOfRooms={t('hotel.count.x', { value: numberOfRooms })}
            text={name}
            amount={amount}
            currency={currency}
          />
        ))}
      </Block>
      {offers.length > 0 && (
        <Block title={t('hotel.booking.payment.detail.special.offer')} isShaded={isModel}>
          {offers.map(({ key, amount }, place) => (
            <RowPrice
              key={String(place)}
              type="discount"
              discountWeight={isModel ? '2' : '1'}
              text={key}
              amount={amount}
              currency={currency}
            />
          ))}
        </Block>
      )}
      {afterDiscount !== undefined && (
        <RowPrice type="sum" text={t('hotel.price.after.discount')} amount={afterDiscount} currency={currency} />
      )}
      {taxes.length > 0 && (
        <Block title={t('hotel.detailSummaryModal.taxes.and.Fees')} isShaded={isModel}>
          {taxes.map(({ text, amount }, place) => (
            <RowPrice
              key={String(place)}
              text={t(text, { context: 'hotelBooking' })}
              amount={amount}
              currency={currency}
            />
          ))}
        </Block>
      )}
      {isShowPaymentFree && processingFee > 0 && (
        <Block title={t('hotel.booking.payment.detail.taxes')} isShaded={isModel}>
          <RowPrice
            text={t('hotel.booking.payment.vat.and.free', { amount: processingFee })}
            amount={processingFee}
            currency={currency}
          />
        </Block>
      )}
      <SurchargeIncludedAndExcluded surcharge={surcharge} />
    </View>
  );
  // The total stays outside the scroll view, so it remains in sight while the blocks move.
  // `tabIndex` lets a keyboard reach the scrolling part. On a page the blocks are laid out in
  // full, with a divider before the total.
  return (
    <View style={[styles.blocks, styles.shrinks]}>
      {isModel ? (
        <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} style={styles.scroll}>
          {blocks}
        </ScrollView>
      ) : (
        blocks
      )}
      {!isModel && <Divider />}
      <View style={styles.total}>
        <TextStyled weight="bold" size="textSmall">
          {t('hotel.modal.total.amount.title')}
        </TextStyled>
        <TextStyled right size="extraSmall" color="textBody" style={styles.shrinks}>
          {isStruck && (
            <TextStyled strikethrough size="extraSmall" color="textBody">
              {`(${moneyText(strikethroughPrice)})`}
            </TextStyled>
          )}
          {` ${currency} `}
          <TextStyled testID="stay-total" weight="bold" size="body" color="textComplete">
            {moneyText(total)}
          </TextStyled>
        </TextStyled>
      </View>
    </View>
  );
}

/**
 * The plain style comes last in the array, so its zero padding wins over the block's own when
 * there is no shade.
 */
function Block({ title, isShaded, children }: { title: string; isShaded: boolean; children: ReactNode }) {
  return (
    <WrapItemDetail isDisableShowdow isWhiteOverlay={isShaded} style={[styles.block, !isShaded && styles.plain]}>
      <HotelSectionTitle text={title} style={styles.title} />
      {children}
    </WrapItemDetail>
  );
}

/**
 * The scroll view may shrink but not grow: a short list takes only its own height, and a long one
 * gives way to leave room for the total.
 */
const styles = StyleSheet.create({
  blocks: { gap: 12 },
  shrinks: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  block: { gap: 4 },
  plain: { paddingVertical: 0, paddingHorizontal: 0 },
  title: { marginBottom: 0 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
