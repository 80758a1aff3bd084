/*
 * Shows a notice that no passport is stored, with a button that brings up a sheet for choosing a
 * photo. The chosen file goes into the shared passportPhotos, and the preview route is opened to
 * show it. From there the way leads on to the form, so this page neither uploads nor saves
 * anything.
 */
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import type { Whose } from '../../models/Whose';
import { ModalPassport } from '../sheets/ModalPassport';
import { usePerson } from '../usePerson';

/**
 * Both entries have the same three names, so the component can take whichever one `whose` picks
 * without a branch of its own.
 */
const labels = {
  profile: {
    title: 'account.profile.my.passport.no.passport.title',
    subtitle: 'account.profile.my.passport.no.passport.subtitle',
    button: 'account.proflie.my.passport.button.upload',
  },
  family: {
    title: 'account.family.my.passport.no.passport.title',
    subtitle: 'account.family.my.passport.no.passport.subtitle',
    button: 'account.family.my.passport.button.upload',
  },
};

/** Stands where there is no passport: adding one starts with its photo. */
export const PassportInvitation = observer(function PassportInvitation({ whose }: { whose: Whose }) {
  const { passportPhotos, open } = usePerson(whose);
  const { t } = useTranslation();
  const styles = useStyles();
  const { title, subtitle, button } = labels[whose];
  // The flag lives in passportPhotos, outside this component. The button raises it, and the sheet
  // lowers it through onClose, both when it is dismissed and when a photo is chosen.
  const showSheet = (visible: boolean) => {
    passportPhotos.modalPictureVisible = visible;
  };
  return (
    <AccountPage>
      <ContainerShadow style={styles.sheet}>
        <SVGBase xml={ImageManager.commons.nopassport_icon} />
        <Text centered weight="bold" style={styles.title}>
          {t(title)}
        </Text>
        <Text centered style={styles.subtitle}>
          {t(subtitle)}
        </Text>
      </ContainerShadow>
      <FixBottomView>
        <Button type="solid" size="large" text={t(button)} onPress={() => showSheet(true)} />
      </FixBottomView>
      <ModalPassport
        visible={passportPhotos.modalPictureVisible}
        onClose={() => showSheet(false)}
        setFile={(file) => {
          // Stored before the route opens: the preview is given no parameters and reads the
          // address from passportPhotos.passportFile when it renders. By now ModalPassport has
          // already called onClose, so the sheet is not left open beneath the next screen.
          passportPhotos.passportFile = file;
          open('previewPassport');
        }}
      />
    </AccountPage>
  );
});

/**
 * Horizontal padding keeps the centred texts away from the edges when they wrap over several
 * lines.
 */
const useStyles = themedStyles(({ typography }) => ({
  sheet: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  title: { marginTop: 24, fontSize: FontManager.small },
  subtitle: { marginTop: 8, color: typography.textBody },
}));
