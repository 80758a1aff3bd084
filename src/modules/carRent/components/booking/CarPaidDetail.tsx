/*
 * Puts together the booked car for the page after payment: head, picture, counters and both
 * people, then notes and terms. Both persons are passed in, so their cards show the people of this
 * booking and do not fall back to those of the open checkout.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import type { CarPerson } from '../../models/booking/CarPerson';
import type { CarData } from '../../models/CarData';
import { CarContactCard } from '../CarContactCard';
import { CarHead } from '../CarHead';
import { CarCounters } from '../detail/CarCounterBlock';
import { CarNotesBlock } from '../detail/CarNotesBlock';
import { CarTermsBlock } from '../detail/CarTermsBlock';
import { FittedImage } from '../FittedImage';
import { useCarStyles } from '../useCarStyles';

type Props = { carData?: CarData; contact: CarPerson; driver: CarPerson };

/** The car that was just booked. Without its booking the frames stay empty. */
export function CarPaidDetail({ carData, contact, driver }: Props) {
  // Each read of the car is optional, so the layout holds with no car at all. The picture's height
  // follows from the usable screen width: 350 wide gives 140 high.
  const car = useCarStyles();
  return (
    <>
      <View>
        <CarHead carData={carData}>
          <Text style={car.note}>{carData?.modelCategory}</Text>
        </CarHead>
        <FittedImage uri={carData?.modelPictureUrl} width="100%" height={CM.getScreenWidthWithMainPadding() / 2.5} />
        <CarCounters carData={carData} />
        <CarContactCard type="contactor" userContact={contact} />
        <CarContactCard type="diver" userContact={driver} />
      </View>
      <CarNotesBlock headerInside />
      <CarTermsBlock headerInside />
    </>
  );
}
