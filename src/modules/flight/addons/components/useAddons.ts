/*
 * Gives components the add-on store held by the flight root store.
 */
import { useStores } from '@/common/functions/hook/useStores';
import type { AddonUIStore } from '../stores/AddonUIStore';

export const useAddons = (): AddonUIStore => useStores().FlightRootStore.AddonUIStore;
