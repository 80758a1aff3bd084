/*
 * Wraps the navbar's back button so that a press ends the edit mode and clears the selection in
 * the shared cart store before the page is popped.
 */
import { ButtonBack } from '@/common/components/Base/navbar';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';

/** Leaves the cart, with nothing selected. */
export function CartBackButton({ navigation }: { navigation: { pop: () => void } }) {
  const cart = useStores().CartGlobalStore;
  const leave = () => {
    cart.leaveEditMode();
    cart.clearSelectAll();
    navigation.pop();
  };
  return <ButtonBack navigation={navigation} color={useTheme().color.icon.fillPrimary} onPress={leave} />;
}
