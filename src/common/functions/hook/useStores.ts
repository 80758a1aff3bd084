import { rootStore } from '@/core/rootStore';

/** The stores, for a view; wrap it in `observer`, so that it draws again when a field it reads changes. */
export const useStores = rootStore;
