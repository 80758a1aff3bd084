/*
 * Shows the page at the address in the route's params, with NotFoundCar given to PageOrText as its
 * child, and a button below that goes back.
 */
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { PageOrText } from '@/common/components/UI/html/PageOrText';
import { useTranslation } from '@/core/locale/useTranslation';
import { NotFoundCar } from '../../components/NotFoundCar';
import { useCarStyles } from '../../components/useCarStyles';
import type { CarScreenProps } from '../../routes';

/** A rental company's full terms. */
export function CarPageBlankScreen({ navigation, route }: CarScreenProps<'CarPageBlank'>) {
  const { t } = useTranslation();
  const car = useCarStyles();
  // The button stands outside PageOrText, so the way back is there whatever the page area shows.
  return (
    <View style={car.screen}>
      <PageOrText uri={route.params.url} title={t('navbar.car.terms')}>
        <NotFoundCar />
      </PageOrText>
      <FixBottomView>
        <Button type="solid" size="large" text={t('common.button.back')} onPress={() => navigation.goBack()} />
      </FixBottomView>
    </View>
  );
}
