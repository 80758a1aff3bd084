import type { ReactNode } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';

type Props = {
  text: string;
  onPress: () => void;
  /** Stands below the button. */
  children?: ReactNode;
};

/** The foot of the pages that tell how a booking or its payment ended. */
export const BookingFooter = ({ text, onPress, children }: Props) => (
  <FixBottomView>
    <Button type="solid" size="large" icon={ImageManager.v2.icon20.Booking_20px} text={text} onPress={onPress} />
    {children}
  </FixBottomView>
);
