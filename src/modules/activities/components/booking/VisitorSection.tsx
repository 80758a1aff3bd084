import type { ReactNode } from 'react';
import { Title } from '@/common/components/Base/Title';
import { Section } from '@/modules/checkout/components/Section';
import type { BookedItem } from '../../models/booking/BookedItem';
import { ItemBox } from './price/ItemBox';

type Props = {
  item: BookedItem;
  heading: string;
  /** The package's name comes first, and the heading under it. */
  byPackage?: boolean;
  /** Packages of different activities can have the same name. */
  isOneOfSeveral: boolean;
  required?: boolean;
  children: ReactNode;
};

/** The rows of one item's visitors. */
export const VisitorSection = ({ item, heading, byPackage, isOneOfSeveral, required, children }: Props) => (
  <Section title={byPackage ? item.packageName : heading} required={required}>
    {isOneOfSeveral && <ItemBox description={item.activityName} date={item.serviceDate} />}
    {byPackage && <Title text={heading} />}
    {children}
  </Section>
);
