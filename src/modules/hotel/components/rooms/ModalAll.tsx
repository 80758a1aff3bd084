/*
 * Draws the four sheets of the rooms page side by side and lets RoomsListUIStore drive them: the
 * store supplies the data, the open flag and the close handler of each. Nothing is opened from
 * here; RateCard and RoomCard call the store's onOpen methods, and the observer then renders the
 * matching sheet again. Three sheets are built below from SectionSheet, while the sort sheet has
 * its own module and also reports a choice.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { ModelcancellationPolicies } from '../../models/rooms/ModelcancellationPolicies';
import type { ModelNotePolicy } from '../../models/rooms/ModelNotePolicy';
import type { TagsHotel } from '../../models/rooms/TagsHotel';
import { CancellationPoliciesTimeline } from '../roomDetail/CancellationPolicies';
import { SectionSheet, type SheetProps } from '../sections/SectionSheet';
import { SheetPanel } from '../sections/WrapItem';
import { tagText } from '../tags/TagsRoomCard';
import { ModalSortPrice } from './ModalSortPrice';

/** The sheets of the rooms page. */
export const ModalAll = observer(function ModalAll() {
  const { RoomsListUIStore: page } = useHotelScreen();
  // The choice goes to the store first and the sheet closes after it, because ModalSortPrice only
  // reports the index and leaves closing to its owner.
  const sort = (index: number) => {
    page.onSortPrice(index);
    page.onCloseModalSortPrice();
  };
  // The close handlers are handed over as bare references, so they have to work when called
  // detached from the store.
  return (
    <>
      <ModalFreeCancellation
        data={page.dataModalCancellationPolicies}
        visible={page.isOpenModalFreeCancellation}
        onClose={page.onCloseModalFreeCancellation}
      />
      <ModalNotePolicy
        data={page.dataModalNotePolicy}
        visible={page.isOpenModalNotePolicy}
        onClose={page.onCloseModalNotePolicy}
      />
      <ModalAmenity
        data={page.dataModalItemsIncluded}
        visible={page.isOpenModalAmenity}
        onClose={page.onCloseModalAmenity}
      />
      <ModalSortPrice
        data={page.sortPrice.list}
        selectIndex={page.sortPrice.index}
        visible={page.isOpenModalSortPrice}
        onSelect={sort}
        onClose={page.onCloseModalSortPrice}
      />
    </>
  );
});

/**
 * The rest props carry visible and onClose straight to SectionSheet. With no steps the sheet keeps
 * its title and leaves the timeline out.
 */
const ModalFreeCancellation = ({ data, ...sheet }: SheetProps<readonly ModelcancellationPolicies[]>) => (
  <SectionSheet {...sheet} title={useTranslation().t('hotel.room.booking.title.cancellation.policy')}>
    {data.length > 0 && <CancellationPoliciesTimeline isSmall steps={data} />}
  </SectionSheet>
);

/**
 * A note with an empty or absent title shows its description alone; the double negation turns such
 * a title into false, so no stray text lands in the View. Places serve as keys because nothing
 * here promises that titles differ.
 */
const ModalNotePolicy = ({ data, ...sheet }: SheetProps<readonly ModelNotePolicy[]>) => (
  <SectionSheet {...sheet} title={useTranslation().t('hotel.content.header.note', { context: 'room' })}>
    <SheetPanel style={styles.notes}>
      {data.map(({ title, description }, place) => (
        <View key={String(place)} style={styles.lines}>
          {!!title && (
            <TextStyled weight="bold" size="bage">
              {title}
            </TextStyled>
          )}
          <TextStyled size="bage">{description}</TextStyled>
        </View>
      ))}
    </SheetPanel>
  </SectionSheet>
);

/**
 * Each tag is put into words by tagText with the current translator. An empty list leaves out the
 * whole panel, not just its lines.
 */
function ModalAmenity({ data, ...sheet }: SheetProps<readonly TagsHotel[]>) {
  const { t } = useTranslation();
  return (
    <SectionSheet {...sheet} icon="room" title={t('hotel.content.header.roomAmenity')}>
      {data.length > 0 && (
        <SheetPanel style={styles.lines}>
          {data.map((tag, place) => (
            <TextStyled key={String(place)} size="bage">
              {tagText(tag, t)}
            </TextStyled>
          ))}
        </SheetPanel>
      )}
    </SectionSheet>
  );
}

const styles = StyleSheet.create({ notes: { gap: 12 }, lines: { gap: 4 } });
