import type { ComponentProps } from 'react';
import { NewTabView } from '@/common/components/Base/tabs/NewTabView';

/** The tabs of the hotel screens: each is as wide as its label. Pages are `TabPage`s with a `key`. */
export const HotelTabView = (props: ComponentProps<typeof NewTabView>) => <NewTabView fitsLabels {...props} />;
