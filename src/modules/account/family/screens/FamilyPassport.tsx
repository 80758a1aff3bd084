import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { FamilyNoPassport, FamilyPassportView } from './familyScreens';

/** Loads nothing: the passport came with the family list. */
export const FamilyPassport = observer(function FamilyPassport() {
  const { passport } = useStores().ProfileStore.getFamilyById;
  return passport.id ? <FamilyPassportView /> : <FamilyNoPassport />;
});
