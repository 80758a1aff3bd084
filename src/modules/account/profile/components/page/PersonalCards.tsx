/*
 * Draws up to three cards for one person, the member or a family member according to `whose`:
 * personal data, mileage numbers and vaccination. What they show is read from the person that
 * usePerson returns, and nothing here writes to that person. A press on a card's action leads to
 * an editing route through `open`. The mileage card first hands its entry to the form, because
 * `open` is given only the route's name.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { CardContent } from '@/common/components/Base/CardContent';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PersonalMileage } from '../../../models/PersonalMileage';
import { isVisible } from '../../models/FieldRow';
import { FamilyFieldTables, ProfileFieldTables } from '../../models/fieldTables';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';
import { FieldRows } from './FieldRows';

/**
 * Picked as a whole by `whose`, so tables, titles and separator cannot get mixed between the two.
 * For an airline "ABC" with number "123" the separator gives "ABC :  123" on the member's page and
 * "ABC 123" on the family's.
 */
const twins = {
  profile: {
    tables: ProfileFieldTables,
    personalTitle: 'account.menu.header.personal.info',
    vaccineTitle: 'account.menu.header.health.info',
    beforeNumber: ' :  ',
  },
  family: {
    tables: FamilyFieldTables,
    personalTitle: 'account.menu.header.my.account',
    vaccineTitle: 'account.menu.header.vaccine',
    beforeNumber: ' ',
  },
};

/** Personal data, frequent-flyer numbers and vaccination. Only the family's cards have switches. */
export const PersonalCards = observer(function PersonalCards({ whose }: { whose: Whose }) {
  const { person, form, open } = usePerson(whose);
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const { tables, personalTitle, vaccineTitle, beforeNumber } = twins[whose];
  const { Plus_20px, Right_S_20px } = ImageManager.v2.icon20;

  // For 'profile' the left side is already true, so isVisible is not asked and the three cards are
  // drawn whatever the family's switches say.
  const isShown = (familySwitch: string) => whose === 'profile' || isVisible(familySwitch);
  // The plus calls this with no entry, so selectMileage receives undefined; a press on a row
  // passes that row's entry. The selection has to come before the route opens, so that the form
  // already holds it when the next screen is drawn.
  const openMileage = (entry?: PersonalMileage) => {
    form.selectMileage(entry);
    open('mileage');
  };
  return (
    <>
      {isShown('family.personal') && (
        <CardContent title={t(personalTitle)} iconRightAction={() => open('personal')}>
          <FieldRows rows={tables.personalInformation} source={person} />
        </CardContent>
      )}
      {isShown('family.mileage') && (
        <CardContent
          title={t('account.menu.header.mileage')}
          textRight={t('account.profile.mileage.add')}
          iconRight={Plus_20px}
          iconRightAction={() => openMileage()}
        >
          {person.mileage.map((entry) => (
            <Touchable key={entry.id} onPress={() => openMileage(entry)} style={styles.entry}>
              <Text style={styles.number}>{entry.mileage_airline_name + beforeNumber + entry.mileage_number}</Text>
              <SVGBase xml={Right_S_20px} color={icon.fillPrimary} />
            </Touchable>
          ))}
        </CardContent>
      )}
      {isShown('family.vaccine') && (
        <CardContent title={t(vaccineTitle)} iconRightAction={() => open('vaccine')}>
          <FieldRows rows={tables.personalVaccine} source={person} />
        </CardContent>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40, marginTop: 4 },
  number: { flex: 1 },
});
