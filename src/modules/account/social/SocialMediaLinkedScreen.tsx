/*
 * Shows a switch for each social account on offer, on when it is linked to the member. The sources
 * in the profile seed the store's list on mount; from then on a press goes to the store, which
 * replaces the list when a link is made or removed, and the observer redraws the switches.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { PlainCard } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { NoteBox } from '../components/NoteBox';
import { SheetPage } from '../components/SheetPage';
import { SwitchRow } from '../components/SwitchRow';

export const SocialMediaLinkedScreen = observer(function SocialMediaLinkedScreen() {
  const { ProfileStore, AccountProfileStore } = useStores();
  const { SocialMediaUIStore: store } = AccountProfileStore;
  const { t } = useTranslation();
  // Depends on the stores and not on `profileInfo`, so a profile that is replaced later does not
  // run it again.
  useEffect(() => {
    // Without a profile the list is built from no sources, and each switch starts off.
    store.getSocailMedia(ProfileStore.profileInfo?.registerSource ?? []);
    // Works as the cleanup without a wrapper because the store binds its methods to itself.
    return store.close;
  }, [store, ProfileStore]);
  return (
    <SheetPage>
      <PlainCard>
        {store.socialMedailList.map((row) => (
          <SwitchRow
            key={row.key}
            icon={<SVGBase xml={ImageManager.commons[row.icon]} width={24} height={24} />}
            title={t(row.key)}
            value={row.linked}
            onChange={() => store.toggle(row)}
          />
        ))}
      </PlainCard>
      <NoteBox text={t('social.media.note')} color="textPlaceholder" />
    </SheetPage>
  );
});
