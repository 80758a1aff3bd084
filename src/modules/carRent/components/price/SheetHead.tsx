/*
 * Draws the title of a price sheet and, in a bordered frame, the model and company logo of the car
 * held in the selection store. Being an observer, it follows a change of the chosen car without
 * new props.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { FittedImage } from '../FittedImage';
import { useCarStyles } from '../useCarStyles';

/** The heading of a price sheet, and the chosen car in a frame. */
export const SheetHead = observer(function SheetHead({ title }: { title: string }) {
  // carData is taken apart without a check, so it must be an object by the time a sheet opens.
  const { model, companyLogoUrl } = useStores().CarRootStore.CarSelectedUIStore.carData;
  const car = useCarStyles();
  const styles = useStyles();
  return (
    <>
      <Title type="normal" text={title} />
      <View style={[car.row, styles.frame]}>
        <Text weight="bold" numberOfLines={2} style={car.fill}>
          {model}
        </Text>
        <FittedImage uri={companyLogoUrl} width={50} height={25} />
      </View>
    </>
  );
});

/**
 * The border colour comes from the theme, so this is a hook to be called while rendering.
 */
const useStyles = themedStyles(({ dividers }) => ({
  frame: {
    marginVertical: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dividers.activeInputBoarder,
  },
}));
