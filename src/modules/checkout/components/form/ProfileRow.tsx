/*
 * Offers the people of a profile in a picker and reports the one chosen. A button opens the
 * picker, whose entries are built from `members` just for display; a press there is traced back by
 * its position to the full record, which goes to `onSelect`. The open state lives here, while
 * filling the form is left to the owner.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { FamilyMemberPickerModal } from '@/common/components/UI/pickers/FamilyMemberPickerModal';
import { useTranslation } from '@/core/locale/useTranslation';
import type { FamilyTraveller } from '../../managers/FamilyMemberManager';
import { passportNames } from '../../models/passportNames';

/**
 * Generic, so that `onSelect` hands back the owner's own record type with whatever it has beyond a
 * `FamilyTraveller`.
 */
export type ProfileRowProps<Member extends FamilyTraveller> = {
  members: readonly Member[];
  onSelect: (member: Member, index: number) => void;
  noteLabel?: string;
  buttonLabel?: string;
  /** The form has a field for them. */
  withMiddleNames?: boolean;
};

/** Lets members fill the form with themselves or with somebody of their family. */
export function ProfileRow<Member extends FamilyTraveller>(props: ProfileRowProps<Member>) {
  const { members, onSelect, withMiddleNames } = props;
  const { noteLabel = 'flight.member.note', buttonLabel = 'flight.button.family.member' } = props;
  const { t } = useTranslation();
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // Nobody to offer means no row at all. This has to stay below the hooks: `members` may fill up
  // later, and React needs the same hooks on each render.
  if (members.length === 0) return null;
  return (
    <View style={styles.row}>
      <Text style={styles.note}>{t(noteLabel)}</Text>
      <Button
        type="outline"
        size="small"
        text={t(buttonLabel)}
        iconRight={ImageManager.v2.icon16.Right_S_16px}
        onPress={() => setIsOpen(true)}
      />
      <FamilyMemberPickerModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        // The names that the form will have.
        family={members.map((member) => ({
          id: member.id,
          ...passportNames(member),
          midname: withMiddleNames ? member.midname : '',
        }))}
        onPress={(_person, index) => {
          // The picker's entry has altered names, so the record is looked up by index instead.
          // That holds while `family` above keeps the order and length of `members`; sorting or
          // filtering it there would fill in the wrong person.
          const member = members[index];
          setIsOpen(false);
          if (member) onSelect(member, index);
        }}
      />
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  note: { flex: 1, fontSize: FontManager.extraSmall, color: typography.textBody },
}));
