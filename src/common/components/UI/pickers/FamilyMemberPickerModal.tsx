/*
 * Lists people by full name in a bottom sheet, under one heading for the member and one for the
 * family, and reports the one that is tapped. Both headings and the mark after the member's name
 * hang on a single number, `firstOfFamily`, worked out from whether the first person has an id.
 * The owner decides on `visible` and gets each tap through `onPress`.
 */
import { Fragment } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

type Person = {
  /** Missing in the member's own record. */
  readonly id?: number | string | null;
  readonly firstname?: string;
  readonly midname?: string;
  readonly lastname?: string;
};

type Props<P extends Person> = {
  visible: boolean;
  onClose: () => void;
  /** The member first, when signed in and loaded, then the family. */
  family: readonly P[];
  /** The caller fills in its form and hides the sheet. */
  onPress: (person: P, index: number) => void;
};

/**
 * Missing and empty parts are left out before joining, so 'Anna', '' and 'Berg' give 'ANNA BERG'
 * with a single blank.
 */
const fullName = ({ firstname, midname, lastname }: Person) =>
  [firstname, midname, lastname].filter(Boolean).join(' ').toUpperCase();

/** The member and the family, to fill a form with one's data. */
export function FamilyMemberPickerModal<P extends Person>({ visible, onClose, family, onPress }: Props<P>) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Is 1 when the first person lacks an id, otherwise 0; an id of 0 counts as lacking. With the
  // member and two others, index 0 gets the personal heading and index 1 the family one. With the
  // member alone there is no index 1, so the family heading stays away; without the member it
  // stands above index 0.
  const firstOfFamily = family[0] && !family[0].id ? 1 : 0;
  return (
    <ModalBottom visible={visible} onClose={onClose}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {family.map((person, index) => (
          <Fragment key={person.id ?? `member ${index}`}>
            {index < firstOfFamily && (
              <Title type="normal" text={t('flight.modal.family.member.personal.title')} style={styles.title} />
            )}
            {index === firstOfFamily && (
              <Title
                type="normal"
                text={t('flight.modal.family.member.family.title')}
                style={[styles.title, styles.familyTitle]}
              />
            )}
            <Pressable
              accessibilityRole="button"
              onPress={() => onPress(person, index)}
              style={({ pressed }) => [styles.row, pressed && styles.pressedRow]}
            >
              {({ pressed }) => (
                <Text weight="semibold" numberOfLines={1} style={pressed && styles.pressedName}>
                  {index < firstOfFamily ? `${fullName(person)} (${t('common.me')})` : fullName(person)}
                </Text>
              )}
            </Pressable>
          </Fragment>
        ))}
      </ScrollView>
    </ModalBottom>
  );
}

/**
 * The two pressed styles belong together: the name turns white only while the row has its pressed
 * background.
 */
const useStyles = themedStyles(({ icon, typography }) => ({
  list: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingVertical: 12 },
  title: { marginBottom: 8 },
  familyTitle: { marginTop: 12 },
  row: {
    height: 40,
    justifyContent: 'center',
    marginTop: 4,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: icon.strokeWhite,
  },
  pressedRow: { backgroundColor: icon.complete },
  pressedName: { color: typography.textWhite },
}));
