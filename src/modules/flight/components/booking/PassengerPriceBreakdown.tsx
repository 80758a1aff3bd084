/*
 * Shows one traveller's price as a header with the sum, which opens to groups for ticket, taxes
 * and fees, and extras. The figures come ready from the booking info; nothing is worked out here
 * but the sum with the way back. The extras are put in order by extrasOf, formatted by the row
 * helper and laid out by Group and Row. The open state is local, so each traveller's breakdown
 * folds by itself.
 */
import { type ReactNode, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { RowTouchableOpacity } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { AddonUtil } from '../../addons/AddonUtil';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import { PassengerUtil } from '../../models/booking/PassengerUtil';
import type { Reservation } from '../../models/booking/Reservation';
import type { SSRModel } from '../../models/booking/SSRModel';

type Props = {
  /**
   * Handed on to AddonUtil for the text of an extra; prices do not depend on it.
   */
  reservation?: Reservation;
  bookingInfo: BookingInfo;
  /** The same traveller on the way back, when one fare covers both ways: its seats are listed, too. */
  bookingInfoReturn?: BookingInfo;
  /**
   * Added to amounts as plain text; no conversion takes place.
   */
  currency: string;
};

/** What one traveller pays, folded at first. */
export function PassengerPriceBreakdown({ reservation, bookingInfo, bookingInfoReturn, currency }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  const [isOpen, setIsOpen] = useState(false);
  const { Up_16px, Down_16px } = ImageManager.v2.icon16;
  // These amounts are those of bookingInfo alone; the way back adds to the header's sum and to the
  // extras.
  const { passenger, totalDiscount, tax, fee, vat } = bookingInfo;
  const type = PassengerUtil.getPassengerTypeText(passenger.type).title;
  // Worked out on each render, also while folded, because its length decides whether the group of
  // extras exists.
  const extras = extrasOf(bookingInfo, bookingInfoReturn);
  // The title doubles as the React key. An amount keeps its own sign, so a discount has to be
  // passed in as a negative number. Passing undefined as the color picks the default, which lets
  // the extras below skip to the picture.
  const row = (title: string, amount: number, color: string = typography.textButton, picture?: string) => (
    <Row key={title} title={title} color={color} picture={picture} value={`${moneyText(amount)} ${currency}`} />
  );
  // The header adds what was bought on the way back to the traveller's price: 3,000 and 200 show
  // as 3,200, and without a return traveller 0 is added. The tax group appears when at least one
  // of its three amounts is above zero, and each line inside is tested again. The tests use "> 0"
  // so that a zero turns into false; a bare 0 would be drawn by React, and React Native does not
  // allow text outside a Text.
  return (
    <View>
      <RowTouchableOpacity aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <View style={styles.fill}>
          <Text weight="semibold" numberOfLines={2}>
            {passenger.fullname}
          </Text>
          <Text style={styles.quiet}>{`(${type})`}</Text>
        </View>
        <View>
          <Text weight="semibold" right>
            {moneyText(bookingInfo.sellingPriceWithSSR + (bookingInfoReturn?.purchasedSSRsSellingPrice ?? 0))}
          </Text>
          <Text right style={styles.quiet}>
            {currency}
          </Text>
        </View>
        <SVGBase xml={isOpen ? Up_16px : Down_16px} width={16} height={16} color={icon.fillPrimary} />
      </RowTouchableOpacity>
      <AnimatedDropdown open={isOpen} style={[styles.body, { width: width - MAIN_PADDINGHORIZONTAL_LR }]}>
        <Group title={t('flight.ticket.price')}>
          {row(t('flight.ticket.price'), bookingInfo.fullFarePrice, typography.textPrimary)}
          {totalDiscount > 0 && row(t('flight.discount'), -totalDiscount, typography.textError)}
        </Group>
        {(tax > 0 || fee > 0 || vat > 0) && (
          <Group title={t('flight.modal.details.taxAndFee')}>
            {tax > 0 && row(t('flight.airport.tax'), tax)}
            {fee > 0 && row(t('flight.processing.fee'), fee)}
            {vat > 0 && row(t('flight.vat'), vat)}
          </Group>
        )}
        {extras.length > 0 && (
          <Group title={t('flight.modal.details.addon')}>
            {extras.map(({ structure }) =>
              row(
                AddonUtil.renderPurchasedSSR(structure, reservation),
                structure.price,
                undefined,
                AddonUtil.renderIconSSR(structure),
              ),
            )}
          </Group>
        )}
      </AnimatedDropdown>
    </View>
  );
}

/**
 * The order of this array is the order on screen, with the seats of the way back right after those
 * of the way out. A choice that was not made is undefined and is filtered out, which also narrows
 * the type to SSRModel. The seats of info are spread without a fallback and must be a list, while
 * a missing return traveller counts as an empty one.
 */
const extrasOf = (info: BookingInfo, back: BookingInfo | undefined): readonly SSRModel[] =>
  [
    info.selectedBaggageSSR,
    info.selectedBaggageSpecialSSR,
    info.selectedMealSSR,
    ...info.selectedSeatSSR,
    ...(back?.selectedSeatSSR ?? []),
    info.selectedInsuranceSSR,
    info.selectedPriorityCheckinSSR,
    info.selectedFlexibleSSR,
    info.selectedRefundSSR,
    info.selectedInfantSSR,
  ].filter((extra) => extra !== undefined);

/**
 * Children may include false from a condition that was not met; React leaves those out.
 */
function Group({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <Text weight="semibold">{title}</Text>
      {children}
    </View>
  );
}

/**
 * Takes a finished text as value, so sign, money format and currency are settled by the caller.
 * The title takes the free width and pushes the value to the right edge. An absent or empty
 * picture becomes false and leaves no gap.
 */
function Row({ title, value, color, picture }: { title: string; value: string; color: string; picture?: string }) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  return (
    <View style={styles.row}>
      {!!picture && <SVGBase xml={picture} width={16} height={16} color={icon.fillPrimary} />}
      <Text style={[styles.fill, styles.small]}>{title}</Text>
      <Text weight="semibold" style={[styles.small, { color }]}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The body has padding of its own, which lies inside the width that is set on the dropdown.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  header: { alignItems: 'center', gap: 12, paddingVertical: 8 },
  fill: { flex: 1 },
  quiet: { fontSize: FontManager.bage, color: typography.textBody },
  body: { gap: 12, padding: 12, marginBottom: 8, borderRadius: 12, backgroundColor: background.whiteOverlay },
  group: { gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { marginVertical: 0, fontSize: FontManager.extraSmall },
}));
