/*
 * Joins the shared person form to the guest's store and, if that store allows it, puts a checkbox
 * above the fields for taking over the contact.
 */
import { observer } from 'mobx-react-lite';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { HotelPersonForm } from '../../components/booking/HotelPersonForm';
import type { HotelScreenProps } from '../../routes';

/** The guest who stays: the contact, unless somebody else is named. */
export const HotelContactGuestDetailScreen = observer(function HotelContactGuestDetailScreen({
  navigation,
}: HotelScreenProps<'HotelContactGuestDetail'>) {
  // The box keeps no state of its own: a press sends the opposite of `isSameAsContact` to
  // `atContract`, and `observer` redraws it once the store has changed.
  const { HotelContactGuestDetailUIStore: store } = useStores().HotelRootStore;
  const { t } = useTranslation();
  return (
    <HotelPersonForm navigation={navigation} store={store}>
      {store.isCheckBoxAutoFieldContrant && (
        <>
          <Title type="normal" text={t('hotel.booking.contactGuest', { context: 'title' })} />
          <CheckBox
            text={t('hotel.booking.contactGuest.at.contract')}
            value={store.isSameAsContact}
            onPress={() => store.atContract(!store.isSameAsContact)}
          />
        </>
      )}
    </HotelPersonForm>
  );
});
