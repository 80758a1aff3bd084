import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { PhotoSheet } from '@/common/components/UI/gallery/PhotoSheet';
import { useStores } from '@/common/functions/hook/useStores';

/** The sheet for the member's own photo. Several screens hold one: only that of the screen in front comes up. */
export const OwnPhotoSheet = observer(function OwnPhotoSheet() {
  const { ProfileStore, AccountProfileStore } = useStores();
  const isFocused = useIsFocused();
  return (
    <PhotoSheet
      visible={isFocused && ProfileStore.modalVisible}
      onClose={() => {
        ProfileStore.modalVisible = false;
      }}
      setImage={(address) => void AccountProfileStore.MainPageUIStore.updateImageProfile(address)}
    />
  );
});
