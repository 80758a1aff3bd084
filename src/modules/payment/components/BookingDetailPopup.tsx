/*
 * Frames, in a scrollable popup, whatever component `PaymentUIStore` holds as `BookingDetail`; the
 * caller decides when it is open.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Popup } from '@/common/components/UI/Popup';
import { useStores } from '@/common/functions/hook/useStores';

type Props = { visible: boolean; onClose: () => void };

/** The price breakdown of the product that is paid for. */
export const BookingDetailPopup = observer(function BookingDetailPopup({ visible, onClose }: Props) {
  // This is a component, not a finished element, so it is rendered as a tag; while it is unset the
  // popup opens with empty content.
  const { BookingDetail } = useStores().PaymentUIStore;
  return (
    <Popup visible={visible} onClose={onClose}>
      <ScrollViewWapper contentContainerStyle={styles.content}>{BookingDetail && <BookingDetail />}</ScrollViewWapper>
    </Popup>
  );
});

const styles = StyleSheet.create({ content: { paddingHorizontal: 12, paddingVertical: 24 } });
