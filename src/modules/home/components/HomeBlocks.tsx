/*
 * Turns the content list of the home store into a column of blocks. Block matches the key of an
 * entry against fixed names, picks the component and hands it the stores or the locale it takes.
 * Together wraps them all, so that they fade in as one group. Without a content controller nothing
 * is drawn.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { BlogBlock } from './blocks/BlogBlock';
import { CarRentalLocationBlock } from './blocks/CarRentalLocationBlock';
import { CouponBlock } from './blocks/CouponBlock';
import { FlashSaleBlock } from './blocks/FlashSaleBlock';
import { HelpBlock } from './blocks/HelpBlock';
import { HotelBlock } from './blocks/HotelBlock';
import { MemberBannerBlock } from './blocks/MemberBannerBlock';
import { NotificationPermissionBlock } from './blocks/NotificationPermissionBlock';
import { PopularFlightBlock } from './blocks/PopularFlightBlock';
import { PromotionListBlock } from './blocks/PromotionListBlock';
import { SpecialCouponBlock } from './blocks/SpecialCouponBlock';
import { Together } from './Together';

/** The blocks that the content service names, in its order. Another language takes new ones, with its content. */
export const HomeBlocks = observer(function HomeBlocks() {
  const { HomeRootStore, locale } = useStores();
  const { contentController } = HomeRootStore.WNDHomeUIStore;
  if (!contentController) return null;
  // The key remounts Together along with the blocks, so its opacity starts from 0 again for the
  // new language. The blocks are keyed by their position, so the same name may stand in the list
  // twice.
  return (
    <Together key={locale.locale}>
      {contentController.content.map(({ key }, index) => (
        <Block key={String(index)} name={key} />
      ))}
    </Together>
  );
});

/**
 * Reads the stores here and not in the list, so that a change in the sign-in state or the profile
 * concerns the banner's Block and leaves the others alone.
 */
const Block = observer(function Block({ name }: { name: string }) {
  const stores = useStores();
  const { locale } = stores.locale;
  // The names have to match the keys of the content letter for letter. A new kind of block needs a
  // case here, or it is left out without a word.
  switch (name) {
    case 'home.content.member.banner':
      return (
        <MemberBannerBlock
          isAuthen={stores.AuthStore.isAuthenticated}
          profileInfo={stores.ProfileStore.profileInfo}
          locale={locale}
        />
      );
    case 'home.content.notification':
      return <NotificationPermissionBlock uiStore={stores.HomeRootStore.WNDHomeUIStore} />;
    case 'home.content.promotion':
      return <PromotionListBlock locale={locale} />;
    case 'home.content.flash.sale':
      return <FlashSaleBlock locale={locale} />;
    case 'home.content.coupon.special':
      return <SpecialCouponBlock locale={locale} />;
    case 'home.content.coupon':
      return <CouponBlock locale={locale} />;
    case 'home.content.flight.popular':
      return <PopularFlightBlock stores={stores} />;
    case 'home.content.car.rental.location':
      return <CarRentalLocationBlock stores={stores} />;
    case 'home.content.hotel':
      return <HotelBlock stores={stores} locale={locale} />;
    case 'home.content.blog':
      return <BlogBlock locale={locale} />;
    case 'home.content.help':
      return <HelpBlock />;
    default:
      return null; // a newer block than this version of the app
  }
});
