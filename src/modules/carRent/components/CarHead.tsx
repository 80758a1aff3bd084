/*
 * Lays out the top line of a car: its name and any children on the left, taking the free width,
 * and the logo in a fixed 60 by 25 frame on the right.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import type { CarData } from '../models/CarData';
import { FittedImage } from './FittedImage';
import { useCarStyles } from './useCarStyles';

type Props = { carData?: Pick<CarData, 'model' | 'companyLogoUrl'>; isGrey?: boolean; children?: ReactNode };

/** A car's model and its company's logo; the children stand under the model. */
export function CarHead({ carData, isGrey, children }: Props) {
  // `isGrey` pales only the title and its divider; children have to grey themselves.
  const car = useCarStyles();
  const { icon } = useTheme().color;
  return (
    <View style={car.row}>
      <View style={car.fill}>
        <Title
          type="normal"
          text={carData?.model}
          textStyle={isGrey && car.grey}
          dividerColor={isGrey ? icon.disable : undefined}
        />
        {children}
      </View>
      <FittedImage uri={carData?.companyLogoUrl} width={60} height={25} />
    </View>
  );
}
