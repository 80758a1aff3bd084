/*
 * Shows a booking's status as a coloured tag or a stamp, with an optional line of text and a
 * countdown beneath. The tag follows from the status alone, whereas the line is worked out from
 * the model and the present time on each draw. A counter that nobody reads forces such a draw when
 * the countdown ends or the app is taken up again.
 */
import { useEffect, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { onComeback } from '@/platform/device/comeback';
import { BookingStatusEnum } from '../../models/BookingStatusEnum';
import { getTagStatusTextProps } from '../../models/getTagStatusTextProps';
import type { MyBookingModel } from '../../models/MyBookingModel';
import { statusKey } from '../../models/statusTabs';
import { BookingExpiryCountdown } from '../BookingExpiryCountdown';
import { StatusTag } from './StatusTag';

const { PENDING, COMPLETED, UPCOMING, PASSED } = BookingStatusEnum;

/** None for a booking that is over: it gets a stamp. */
function getTagStatusProps(status: string, { icon, typography }: ReturnType<typeof useTheme>['color']) {
  const { Clock_16px, Check_Fill_16px, bell_16px } = ImageManager.v2.icon16;
  if (status === PENDING) return { BGcolor: icon.pending, icon: Clock_16px, color: typography.textPrimary };
  if (status === COMPLETED) return { BGcolor: icon.complete, icon: Check_Fill_16px, color: typography.textWhite };
  if (status === UPCOMING) return { BGcolor: icon.fillPrimary, icon: bell_16px, color: typography.textWhite };
  return undefined;
}

/** The right side of a card: where the booking stands. */
export function StatusColumn({ model }: { model: MyBookingModel }) {
  const { t } = useTranslation();
  const { color } = useTheme();
  const { icon, typography } = color;
  const { icon16, commons } = ImageManager.v2;
  // The line is read from the clock: it only has to be drawn again when the countdown ends, and after a night.
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  // The value that onComeback returns serves as the effect's cleanup. The dispatch from useReducer
  // keeps its identity, so subscribing once is enough.
  useEffect(() => onComeback(redraw), []);
  const tag = getTagStatusProps(model.status, color);
  // May be undefined, and then neither text nor countdown appears. With countsTo the text keeps to
  // one line to leave room for the countdown. When that runs out, redraw comes back here and a
  // pending hotel goes from its time left to expired.
  const line = getTagStatusTextProps(model);
  // The tint is a layer of its own, drawn before the tag: an opacity of 0.15 on the column itself
  // would fade the texts too. A status without a tag gets the passed stamp if it is PASSED,
  // otherwise the cancelled one.
  return (
    <View style={[styles.column, tag && styles.live]}>
      {tag ? (
        <>
          <View style={[styles.tint, { backgroundColor: tag.BGcolor }]} />
          <StatusTag {...tag} text={t(statusKey(model.status))} />
        </>
      ) : (
        <SVGBase xml={model.status === PASSED ? commons.Booking_stamp_passed : commons.Booking_stamp_canceled} />
      )}
      {line && (
        <Text
          right
          weight="semibold"
          numberOfLines={line.countsTo ? 1 : 2}
          style={[styles.line, line.isUnderWay && { color: typography.textComplete }]}
        >
          {line.text}
        </Text>
      )}
      {!!line?.countsTo && <BookingExpiryCountdown isSmall expiredTime={line.countsTo} onExpired={redraw} />}
      <SVGBase xml={icon16.more_16px} width={20} height={20} color={icon.secondary} style={styles.more} />
    </View>
  );
}

/**
 * The tint's right corners are rounded by 12 because it fills the column up to the card's edge.
 * The icon in the corner is placed absolutely and takes no room from the lines above.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 3, padding: 8 },
  live: { width: CM.point(114) },
  tint: { ...StyleSheet.absoluteFill, opacity: 0.15, borderTopRightRadius: 12, borderBottomRightRadius: 12 },
  line: { maxWidth: 128, marginVertical: 0, fontSize: FontManager.extraSmall, lineHeight: 22 },
  more: { position: 'absolute', right: 8, bottom: 4 },
});
