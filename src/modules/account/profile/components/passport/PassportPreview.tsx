/*
 * Shows the photo that was put into passportPhotos and uploads it when the button is pressed.
 * After the upload it opens the form for a new passport, provided this screen is still in front.
 * It relies on passportFile having been set before the route was opened.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { ImageContain } from '@/common/components/Base/pictures/ImageContain';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';

const buttons = { profile: 'ACCOUNT.PROFILE.PASSPORT.BUTTON.UPLOAD', family: 'upload' };

/** The chosen photo before it is sent. The form follows whatever becomes of it: a passport can do without one. */
export const PassportPreview = observer(function PassportPreview({ whose }: { whose: Whose }) {
  const { ProfileStore } = useStores();
  const { passportPhotos, navigation, open } = usePerson(whose);
  const { t } = useTranslation();
  const styles = useStyles();
  // Created once through the initialiser and kept for the life of the screen. An instance made at
  // each render would know nothing of an upload started before that render.
  const [uploading] = useState(() => new OneAtATime());
  const { uri } = passportPhotos.passportFile;

  const upload = async () => {
    // The form opens only after this promise resolves; a rejection would skip the next line. For
    // the form to follow a failed upload too, the failure has to be dealt with inside
    // uploadPassportPhoto.
    await passportPhotos.uploadPassportPhoto(uri, ProfileStore);
    // The upload takes time, and the person may have left meanwhile; without this check the form
    // would open on top of whatever screen they went to.
    if (navigation.isFocused()) open('addPassport');
  };
  return (
    <AccountPage>
      <ScrollView contentContainerStyle={styles.middle}>
        <ImageContain
          accessibilityLabel={t('account.profile.passport.photo')}
          uri={uri}
          paddingVertical={20}
          style={styles.frame}
        />
      </ScrollView>
      <FixBottomView>
        <Button type="solid" size="large" text={t(buttons[whose])} onPress={() => uploading.run(upload)} />
      </FixBottomView>
    </AccountPage>
  );
});

const useStyles = themedStyles(({ dividers }) => ({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  // The sheet gives square pictures: a frame of that shape leaves no gap.
  frame: { height: 'auto', aspectRatio: 1, borderWidth: 3, borderColor: dividers.activeInputBoarder },
}));
