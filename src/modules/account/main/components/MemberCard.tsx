/*
 * Draws the signed-in member's header from the profile store and puts the tier pill and the member
 * number inside it. As an observer it draws again when the profile, the account or the points
 * change. The number on screen and the one copied are the same formatted string.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useStores } from '@/common/functions/hook/useStores';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import { clipboard } from '@/platform/device/clipboard';
import { ProfileHeader } from '../../profile/components/page/ProfileHeader';
import { MemberPoint } from './MemberPoint';

/** The member who is signed in: photo, name, tier, points and number. */
export const MemberCard = observer(function MemberCard() {
  const { ProfileStore } = useStores();
  const { t } = useTranslation();
  const { profileInfo, profileAccount, points } = ProfileStore;
  // The profile can still be absent while the member counts as signed in, so the card stays empty
  // until there is a member id. The reads of profileInfo.personal below rely on this check.
  if (!profileInfo?.memberId) return null;
  const { firstname, lastname, tier, imageProfile } = profileInfo.personal;
  // The tier name goes into the formatting together with the number. A member without a tier
  // passes an empty name instead of undefined.
  const memberId = TextFormatUtil.memberId(tier?.nameEn ?? '', profileAccount?.memberid);
  // The photo falls back with || and not ??, so an empty url also leads to the image held by the
  // store.
  return (
    <ProfileHeader
      photo={imageProfile.url || ProfileStore.imageProfile}
      firstname={firstname}
      lastname={lastname}
      onChangePhoto={() => {
        // Raises a flag in the store and nothing more: the card holds no dialog, and whoever draws
        // one has to watch this flag.
        ProfileStore.modalVisible = true;
      }}
    >
      <MemberPoint tier={tier} point={points} />
      <View style={styles.number}>
        <TextStyled size="textSmall" color="textBody">
          {memberId}
        </TextStyled>
        <Touchable
          accessibilityLabel={t('account.button.copy.member.id')}
          hitSlop={10}
          onPress={() => void clipboard.copy(memberId)}
          style={styles.copy}
        >
          <SVGBase xml={ImageManager.v2.icon16.Copy_16px} color={ColorManager.main1} />
        </Touchable>
      </View>
    </ProfileHeader>
  );
});

const styles = StyleSheet.create({
  number: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  copy: { padding: 4 },
});
