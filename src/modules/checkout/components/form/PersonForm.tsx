/*
 * Wraps the general traveller form with two extras for signed-in people: a row above the fields
 * that fills them from the profile, and a box below them that asks to keep the person there.
 * Guests get the bare form. Neither extra holds form data: a picked member and the ticked state
 * both go back through the callbacks of `family` and `addToFamily`.
 */
import { observer } from 'mobx-react-lite';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { FamilyTraveller } from '../../managers/FamilyMemberManager';
import { ProfileRow, type ProfileRowProps } from './ProfileRow';
import { TravellerForm, type TravellerFormProps } from './TravellerForm';

type Props<Member extends FamilyTraveller> = TravellerFormProps & {
  /** The people whom the profile can fill the form with. */
  family: ProfileRowProps<Member>;
  addToFamily: { value: boolean; onChange: (value: boolean) => void; label?: string };
};

/** A traveller form that members can fill from their profile, and keep in it. */
export const PersonForm = observer(function PersonForm<Member extends FamilyTraveller>(props: Props<Member>) {
  // `children` is taken out of `form` because the fields have to stand between the two extras; the
  // rest reaches `TravellerForm` untouched.
  const { family, addToFamily, children, ...form } = props;
  const { value, onChange, label = 'flight.add.to.family.member' } = addToFamily;
  const { isAuthenticated } = useStores().AuthStore;
  const { t } = useTranslation();
  return (
    <TravellerForm {...form}>
      {isAuthenticated && <ProfileRow {...family} />}
      {children}
      {isAuthenticated && <CheckBox text={t(label)} value={value} onPress={() => onChange(!value)} />}
    </TravellerForm>
  );
});
