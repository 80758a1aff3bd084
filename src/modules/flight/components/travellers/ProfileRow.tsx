/*
 * Shows a note and a button that opens a picker with the family members of the store. Whether the
 * picker is open is kept in the store and not here, so the store can close it too. A choice goes
 * back to the store as the original member with its index, and filling in the form is left to the
 * store.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { FamilyMemberPickerModal } from '@/common/components/UI/pickers/FamilyMemberPickerModal';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { FamilyTraveller } from '../../managers/FamilyMemberManager';
import { passportNames } from '../../stores/booking/saveToFamily';

/**
 * Describes just the part of a store that is needed here, so any form store with these three
 * members fits.
 */
type Props = {
  store: {
    visibleFamilyMember: boolean;
    readonly familyMemberList: readonly FamilyTraveller[];
    /**
     * The index is the position in familyMemberList and must go with the member that stands there.
     */
    onSelectFamilyMember(member: FamilyTraveller, index: number): void;
  };
};

/** Lets members fill the form with themselves or with somebody of their family. */
export const ProfileRow = observer(function ProfileRow({ store }: Props) {
  const { AuthStore } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  const { familyMemberList } = store;
  // Guests and members without a family list see nothing at all, and the picker is not mounted for
  // them. The check comes after the hooks, which have to run on each render.
  if (!AuthStore.isAuthenticated || familyMemberList.length === 0) return null;
  // Returns a handler and does not act at once: toggle(true) is the handler that opens the picker,
  // toggle(false) the one that closes it.
  const toggle = (isOpen: boolean) => () => {
    store.visibleFamilyMember = isOpen;
  };
  return (
    <View style={styles.row}>
      <Text style={styles.note}>{t('flight.member.note')}</Text>
      <Button
        type="outline"
        size="small"
        text={t('flight.button.family.member')}
        iconRight={ImageManager.v2.icon16.Right_S_16px}
        onPress={toggle(true)}
      />
      <FamilyMemberPickerModal
        visible={store.visibleFamilyMember}
        onClose={toggle(false)}
        // The names that the form will have.
        family={familyMemberList.map((member) => ({ ...member, ...passportNames(member), midname: '' }))}
        onPress={(_person, index) => {
          // The picker gets copies with replaced names, so the person it hands back is not the
          // original. The copies are mapped one to one in the same order, so index 2 in the picker
          // is index 2 in familyMemberList. Filtering or sorting the copies would break this.
          const member = familyMemberList[index];
          // An index outside the list gives undefined, and the choice is then ignored.
          if (member) store.onSelectFamilyMember(member, index);
        }}
      />
    </View>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  note: { flex: 1, fontSize: FontManager.extraSmall, color: typography.textBody },
}));
