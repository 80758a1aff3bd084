/*
 * Draws three counters, one under the other, over a single search store. A press goes from the row
 * to the store with the kind of counter, the store changes its number, and the observer draws the
 * rows again. Lower bounds come from the store and may change with it; upper bounds come from
 * `HotelDefaultValueManager`.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { useTranslation } from '@/core/locale/useTranslation';
import { HotelDefaultValueManager } from '../../managers/HotelDefaultValueManager';
import type { BaseSearch, Counter } from '../../stores/search/BaseSearch';
import { BoxAdd } from './BoxAdd';

/** Rooms, adults and children. */
export const GuestCounters = observer(function GuestCounters({ store }: { store: BaseSearch }) {
  const { t } = useTranslation();
  const { Room_32px, Adult_32px, Child_32px } = ImageManager.v2.commons;
  // Makes the two callbacks of a row for one kind. They are spread into `BoxAdd`, so their names
  // must stay those of its props. The kind must match the number shown in that row, or a press
  // would change another counter.
  const steps = (kind: Counter) => ({
    setAddNumber: () => store.setAddNumber(kind),
    setMinusNumber: () => store.setMinusNumber(kind),
  });
  return (
    <View>
      <BoxAdd
        icon={Room_32px}
        text={t('hotel.search.Room')}
        number={store.numberOfRoom}
        minNumber={store.minNumberRoomAndAdults}
        maxNumber={HotelDefaultValueManager.maxRoom()}
        {...steps('ROOM')}
      />
      <Divider />
      <BoxAdd
        icon={Adult_32px}
        text={t('hotel.search.Adults')}
        extend={t('hotel.search.AdultsAge')}
        number={store.numberOfAdults}
        minNumber={store.minNumberRoomAndAdults}
        maxNumber={HotelDefaultValueManager.maxAdults()}
        {...steps('ADULTS')}
      />
      <Divider />
      <BoxAdd
        icon={Child_32px}
        text={t('hotel.search.Children')}
        extend={t('hotel.search.ChildrenAge', { start: 0, end: store.ageSelect.length })}
        number={store.numberOfChildren}
        minNumber={store.minNumberChildren}
        maxNumber={HotelDefaultValueManager.maxChildren()}
        {...steps('CHILD')}
      />
    </View>
  );
});
