import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';

type Props = {
  status?: BookingStatusEnum;
  /** When the trip begins: "Tomorrow". */
  upcomingText?: string;
  /** What a paid booking still waits for, such as its ticket. */
  waitingText?: string;
  /** The labels of a product that has words of its own. */
  labels?: Partial<Record<BookingStatusEnum, string>>;
  /** The context that those labels are translated with. */
  context?: string;
};

const { PENDING, COMPLETED, UPCOMING, ONTRIP, PASSED, CANCELED } = BookingStatusEnum;

/** Where a booking stands, in a line. */
export function BookingStatusLine({ status, upcomingText, waitingText, labels, context }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { Clock_16px, Check_Fill_16px, bell_Fill_16px, Facility_16px, Close_16px } = ImageManager.v2.icon16;
  if (!status) return null;
  const label = (name: string) => t(labels?.[status] ?? `flight.retrieve.status.${name}`, { context });
  const [picture, color, text] = {
    [PENDING]: [Clock_16px, icon.pending, label('waiting.payment')],
    [COMPLETED]: waitingText
      ? [Clock_16px, icon.pending, waitingText]
      : [Check_Fill_16px, icon.complete, label('confirm')],
    [UPCOMING]: [bell_Fill_16px, icon.fillPrimary, upcomingText],
    [ONTRIP]: [bell_Fill_16px, icon.fillPrimary, label('ontrip')],
    [PASSED]: [Facility_16px, icon.fillPrimary, label('passed')],
    [CANCELED]: [Close_16px, icon.error, label('canceled')],
  }[status];
  return (
    <View style={styles.row}>
      <SVGBase xml={picture} width={16} height={16} color={color} />
      <Text>{text}</Text>
    </View>
  );
}

const useStyles = themedStyles(() => ({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } }));
