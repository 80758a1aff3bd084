/*
 * Joins the shared person form to the store of the contact and puts a title above its fields.
 */
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { HotelPersonForm } from '../../components/booking/HotelPersonForm';
import type { HotelScreenProps } from '../../routes';

/** The person who is told about the booking. */
export function HotelContactDetailScreen({ navigation }: HotelScreenProps<'HotelContactDetail'>) {
  // The store is only handed on and none of its fields is read here, so this screen needs no
  // `observer`.
  const { HotelContactUIStore } = useStores().HotelRootStore;
  const { t } = useTranslation();
  return (
    <HotelPersonForm navigation={navigation} store={HotelContactUIStore}>
      <Title type="normal" text={t('hotel.contact.detail.title')} />
    </HotelPersonForm>
  );
}
