import type { ComponentProps } from 'react';
import { ProductPriceView } from './ProductPriceView';

/** The price block of hotels and rates: what the price covers stands on lines of its own beneath it. */
export const PriceBar = (props: ComponentProps<typeof ProductPriceView>) => <ProductPriceView isUnitBelow {...props} />;
