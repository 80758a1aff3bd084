import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { HotelImageManager } from '../sections/HotelImageManager';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';
import { type PanelLook, WrapItem, WrapItemDetail } from '../sections/WrapItem';

/** `type` "h1" makes the heading a small one, for a group inside a section. */
export type GroupLook = PanelLook & { type?: string };

export const detailIcon = (keyIcon: string) => HotelImageManager.get(keyIcon, 'hotel.facility.default');

/** A heading over a panel of rules or facilities. */
export const DetailGroup = ({ title, type, ...panel }: GroupLook & { title: string; children: ReactNode }) => (
  <WrapItem>
    {type === 'h1' ? (
      <TextStyled role="heading" aria-level={3} size="extraSmall" weight="semibold" style={styles.small}>
        {title}
      </TextStyled>
    ) : (
      <HotelSectionTitle text={title} />
    )}
    <WrapItemDetail {...panel} />
  </WrapItem>
);

const styles = StyleSheet.create({ small: { marginBottom: 8 } });
