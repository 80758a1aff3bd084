/*
 * Loads the member's profile and shows it as a page with a personal and a contact tab, with the
 * sheet for changing the photo beside it. The first load fetches the data of both tabs before
 * anything is drawn, while pulling to refresh the personal tab repeats only that tab's part.
 */
import { observer } from 'mobx-react-lite';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useStores } from '@/common/functions/hook/useStores';
import { useFirstLoad } from '../../components/useFirstLoad';
import type { ProfileStore } from '../../stores/ProfileStore';
import { CardList } from '../components/page/CardList';
import { ContactTab } from '../components/page/ContactTab';
import { PersonalCards } from '../components/page/PersonalCards';
import { ProfilePage } from '../components/page/ProfilePage';
import { OwnPhotoSheet } from '../components/sheets/OwnPhotoSheet';

/**
 * With allSettled one failed request neither rejects the whole nor hides the results of the other
 * two.
 */
const loadPersonalTab = (member: ProfileStore) =>
  Promise.allSettled([member.setupProfileInfoPersonal(), member.setupMileage(), member.setupHealth()]);

/** The member's own page. What cannot be loaded is shown as it was held. */
export const ProfileScreen = observer(function ProfileScreen() {
  const { ProfileStore: member } = useStores();
  // The requests run side by side, and loading ends when the slowest has settled, whether it
  // succeeded or not.
  const loading = useFirstLoad(() =>
    Promise.allSettled([loadPersonalTab(member), member.setupContract(), member.setupAddress()]),
  );
  if (loading) return <Loading />;
  return (
    <>
      <ProfilePage
        whose="profile"
        defaultPhoto={member.imageProfile}
        onChangePhoto={() => {
          member.modalVisible = true;
        }}
        personalTab={<ProfilePersonalTab />}
        contactTab={<ProfileContactTab />}
      />
      <OwnPhotoSheet />
    </>
  );
});

/**
 * Reads the store itself, so the page can take it as a ready element without passing anything
 * down.
 */
function ProfilePersonalTab() {
  const { ProfileStore: member } = useStores();
  return (
    <CardList refresh={() => loadPersonalTab(member)}>
      <PersonalCards whose="profile" />
    </CardList>
  );
}

const ProfileContactTab = () => <ContactTab whose="profile" />;
