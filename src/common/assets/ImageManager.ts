/*
 * Gathers the app's pictures in one object: groups of SVG markup, addresses of pictures that lie
 * on a server, and the functions for choosing a photo. The same group names occur twice, on the
 * object itself for the older set and under `v2` for the newer one, so a path with "v2" and one
 * without it lead to different pictures. `AppImageManager` walks such paths as texts, with
 * "default" standing for this whole object, which is why the nesting counts as much as the keys.
 */
import { getModuleAssetsUrl, ServiceURLs } from '@/core/network/ServiceURLs';
import { checkType, choosePhotoFromLibrary, resizeImage } from './choosePhoto';
import { commons } from './icons/commons';
import { icon16 } from './icons/icon16';
import { icon20 } from './icons/icon20';
import { icon24 } from './icons/icon24';
import { icon28 } from './icons/icon28';
import { icon32 } from './icons/icon32';
import { icon64 } from './icons/icon64';
import { icon90 } from './icons/icon90';
import {
  icon16 as olderIcon16,
  icon20 as olderIcon20,
  icon24 as olderIcon24,
  icon32 as olderIcon32,
} from './icons/older';
import { commons as olderCommons } from './icons/olderCommons';
import { tabbar } from './icons/tabbar';

/**
 * Worked out once when the module loads. The addresses below add their own slash.
 */
const v4 = getModuleAssetsUrl('v4');

/**
 * The app's own pictures by group and key: markup for `SVGBase`. Content records name them as texts
 * ("default.v2.icon16.Check_16px"), so no key may change. The getters load a group when it is first read.
 */
export const ImageManager = {
  // Not the group of the same name under `v2`: this one comes from `olderCommons`.
  get commons() {
    return olderCommons;
  },
  // This group exists only here and has no counterpart under `v2`.
  get tabbar() {
    return tabbar;
  },
  // This and the three groups below come from the `older` module, so a key found here need not
  // exist in the `v2` group of the same size.
  get icon32() {
    return olderIcon32;
  },
  get icon24() {
    return olderIcon24;
  },
  get icon20() {
    return olderIcon20;
  },
  get icon16() {
    return olderIcon16;
  },
  v2: {
    // The newer set starts here. Content records reach it as "default.v2.commons" followed by the
    // key.
    get commons() {
      return commons;
    },
    get icon16() {
      return icon16;
    },
    get icon20() {
      return icon20;
    },
    get icon24() {
      return icon24;
    },
    // `IconScreen` has no section for this group, and its test leaves the group out by name.
    get icon28() {
      return icon28;
    },
    get icon32() {
      return icon32;
    },
    // This size and the next exist only under `v2`.
    get icon64() {
      return icon64;
    },
    get icon90() {
      return icon90;
    },
  },
  google: { Profile_Default: `${ServiceURLs.assets}/Profile_Default.png` },
  image: {
    consent: { header: `${v4}/consent_image.png` },
    home: {
      member_banner_inactive: `${v4}/member_banner_inactive.png`,
      member_banner_active: `${v4}/member_banner_active_platinum.png`,
    },
  },
  choosePhotoFromLibrary,
  resizeImage,
  checkType,
};
