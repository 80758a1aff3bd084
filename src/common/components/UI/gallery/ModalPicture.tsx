import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { shrunk } from '@/common/assets/choosePhoto';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { cutTo, newPhoto } from '@/platform/photos/newPhoto';
import { type Photo, photos } from '@/platform/photos/photos';

type Size = { width: number; height: number };

type Props = {
  /** What the photo is to be: screen readers call the sheet so. */
  label?: string;
  visible: boolean;
  onClose: () => void;
  /** Gets the address of the picture on this phone. */
  setImage: (address: string) => void;
  /** The traveller does not let the app use the camera, or see the photos. */
  onError?: (answer: { granted: boolean }) => void;
  /** The exact size of the picture; otherwise a large one is shrunk. */
  resize?: Size;
  /** Turns off the step in which the traveller crops the picture. */
  disableEditng?: boolean;
};

/** Browsers have no crop step: without this a face would be squeezed into the size. */
async function inProportion(picture: Photo, size?: Size): Promise<Photo> {
  const isOff = size && Math.abs(picture.width / picture.height - size.width / size.height) > 0.01;
  return isOff ? cutTo(picture, size) : picture;
}

/** Takes a photo, or picks one, for whoever opened it. */
export function ModalPicture({ label, visible, onClose, setImage, onError, resize, disableEditng }: Props) {
  const { t } = useTranslation();
  const [isBusy, setBusy] = useState(false);
  const editing = !disableEditng;

  const choose = async (ask: () => Promise<boolean>, pick: () => Promise<Photo | undefined>) => {
    setBusy(true);
    try {
      if (!(await ask())) {
        onClose();
        onError?.({ granted: false });
        return;
      }
      const picture = await pick();
      if (!picture) return; // they may want the other way
      const address = await shrunk(await inProportion(picture, resize), resize);
      if (address) setImage(address);
      onClose();
    } catch (error) {
      console.log('The picture cannot be used', error);
      onClose();
    } finally {
      setBusy(false);
    }
  };
  const { camera_24px, images_24px } = ImageManager.v2.icon24;
  return (
    <ModalBottom visible={visible} onClose={onClose} modalProps={{ label }}>
      <Choice
        icon={camera_24px}
        text={t('modal.bottom.picture.photo')}
        disabled={isBusy}
        onPress={() => choose(newPhoto.ask, () => newPhoto.take({ editing }))}
      />
      <Choice
        icon={images_24px}
        text={t('modal.bottom.picture.image')}
        disabled={isBusy}
        onPress={() => choose(photos.ask, async () => (await photos.pick({ editing, several: false }))?.[0])}
      />
    </ModalBottom>
  );
}

type ChoiceProps = { icon: string; text: string; disabled: boolean; onPress: () => void };

function Choice({ icon, text, disabled, onPress }: ChoiceProps) {
  const { typography } = useTheme().color;
  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.choice}>
      <SVGBase xml={icon} color={typography.textPrimary} />
      <Text weight="bold">{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 56,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
  },
});
