import * as StoreReview from 'expo-store-review';
import { done, settle } from '../settle';

/** The app store's own prompt for a review. */
export const review = {
  ready: () => settle(() => StoreReview.hasAction(), false, 3000),
  ask: () => done(() => StoreReview.requestReview(), 5000),
  /** The app's page in the store. */
  storeUrl: () => StoreReview.storeUrl() ?? undefined,
};
