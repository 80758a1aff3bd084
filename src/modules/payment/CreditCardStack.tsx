/*
 * Gives the credit card screen a stack of its own, whose single route carries a navigation bar
 * with a translated title and an icon.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { CreditCardScreen } from './screens/CreditCardScreen';

const CreditCardStackEnum = { CreditCard: 'CreditCard' } as const;

const Stack = createStack<{ CreditCard: undefined }>();

export function CreditCardStack() {
  const { t } = useTranslation();
  // The title and the icon are looked up once per render, and the options callback below closes
  // over them.
  const title = t('credit.card.account.activate.title');
  const { credit_card_illus } = ImageManager.v2.icon32;
  return (
    <Stack.Navigator
      initialRouteName={CreditCardStackEnum.CreditCard}
      screenOptions={({ navigation, route }) => getNormalNavbarWithIcon(navigation, route, title, credit_card_illus)}
    >
      <Stack.Screen name={CreditCardStackEnum.CreditCard} getComponent={() => CreditCardScreen} />
    </Stack.Navigator>
  );
}
