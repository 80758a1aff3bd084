import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { ContactInfo } from '../../models/booking/ContactInfo';
import { ContactCard } from '../booking/ContactCard';

/** The contact person of a booking. */
export function FlightRetrieveContact({ contact, status }: { contact: ContactInfo; status?: BookingStatusEnum }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const isOver = status === BookingStatusEnum.PASSED || status === BookingStatusEnum.CANCELED;
  const title = t('flight.retrieve.contact.person.title');
  return (
    <View style={styles.block}>
      <Title text={title} />
      <ContactCard contact={contact} isGrey={isOver}>
        <View style={[styles.tag, { backgroundColor: isOver ? icon.disable : icon.complete }]}>
          <Text style={styles.text}>{title}</Text>
        </View>
      </ContactCard>
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  block: { gap: 8 },
  tag: { paddingHorizontal: 8, borderRadius: 12 },
  text: { fontSize: FontManager.bage, color: typography.textWhite },
}));
