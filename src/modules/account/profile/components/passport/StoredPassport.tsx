/*
 * Shows the stored passport: its photo, or a drawing in its place, above a card with the details.
 * The photo box can be shared as an image, the card leads to the form for editing, and a last
 * button removes the passport. The data comes from the person that usePerson returns, so the page
 * keeps no copy in state. Member and family member differ only in where the photo comes from and
 * which table lists the rows.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useRef } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { CardContent } from '@/common/components/Base/CardContent';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { PermissionsManager } from '@/core/device/PermissionsManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import { PersonalPassport } from '../../../models/PersonalPassport';
import { passportData, passportEdit } from '../../models/passportTables';
import type { Whose } from '../../models/Whose';
import { FieldRows } from '../page/FieldRows';
import { usePerson } from '../usePerson';

/** A passport as the service holds it, never as a form left it. */
export const StoredPassport = observer(function StoredPassport({ whose }: { whose: Whose }) {
  const { person, passportPhotos, open, submit } = usePerson(whose);
  const { t } = useTranslation();
  const styles = useStyles();
  // Points to the box around the photo, which is what shareImage receives. The box is marked
  // `collapsable={false}` because Android may otherwise drop a view that only lays out its
  // children, and the ref would have no native view behind it.
  const photoBox = useRef<ComponentRef<typeof View>>(null);
  const { Send_20px, Delete_20px } = ImageManager.v2.icon20;

  // Built anew at each render, so a change in the person's passport shows at the next one without
  // anything to keep in step.
  const passport = new PersonalPassport(person.passport);
  // Photo and table are chosen together. The tables are paired with `whose` in the same way as in
  // PassportForm, so the details here and the form draw on the same set of rows.
  const [photo, table] =
    whose === 'profile' ? [passportPhotos.passportPhoto, passportEdit] : [person.imagePassport.url, passportData];
  // True for a first name without a last name: "ANNA" with an empty last name leaves out the last
  // name's row. When both are empty it is false and the row stays, since that is missing data and
  // not a single name.
  const hasOneName = Boolean(passport.firstnameEn) && !passport.lastnameEn;
  // With no photo there is nothing to share, so the button goes along with it. The `!!` matters
  // for an empty address: a bare string, even an empty one, must not end up as a child of a View.
  // The edit action passes isEdit, without which PassportForm would start from an empty passport
  // instead of this one.
  return (
    <AccountPage>
      <ScrollViewWapper useInsetBottom showsVerticalScrollIndicator={false}>
        <View style={styles.band}>
          <View ref={photoBox} collapsable={false} style={styles.box}>
            {photo ? (
              <CachedImage
                accessibilityLabel={t('account.profile.passport.photo')}
                source={{ uri: photo }}
                resizeMode="stretch"
                style={styles.photo}
              />
            ) : (
              <SVGBase xml={ImageManager.v2.icon32.Passport_illus_32px} width={96} height={96} />
            )}
          </View>
          {!!photo && (
            <Button
              type="clear"
              size="medium"
              text={t('account.profile.passport.share')}
              iconRight={Send_20px}
              onPress={() => PermissionsManager.shareImage(photoBox)}
              containerStyle={styles.centred}
            />
          )}
        </View>
        <View style={styles.details}>
          <CardContent
            title={t('account.menu.header.passport')}
            iconRightAction={() => open('editPassport', { isEdit: true })}
          >
            <FieldRows rows={table.filter(({ field }) => !(hasOneName && field === 'lastnameEn'))} source={passport} />
          </CardContent>
          <Button
            type="clear"
            size="medium"
            text={t('account.profile.passport.remove')}
            icon={Delete_20px}
            onPress={submit.removePassport}
            containerStyle={styles.centred}
          />
        </View>
      </ScrollViewWapper>
    </AccountPage>
  );
});

/**
 * The box takes its height from its width: 320 wide gives 180 high. The photo fills it completely,
 * because "stretch" ignores the picture's own proportions. The bottom padding comes after the
 * general one in `details`, so it replaces it on that side.
 */
const useStyles = themedStyles(({ background }) => ({
  band: { gap: 16, padding: MAIN_PADDINGHORIZONTAL, backgroundColor: background.disabled },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 16 / 9,
    borderRadius: 8,
    backgroundColor: background.white,
    ...shadows.card,
  },
  photo: { width: '100%', height: '100%', borderRadius: 8 },
  details: { padding: MAIN_PADDINGHORIZONTAL, paddingBottom: 32 },
  centred: { alignSelf: 'center' },
}));
