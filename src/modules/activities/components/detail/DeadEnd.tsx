/*
 * Fills the place of a booking with a picture, a title and an optional line of text, above a
 * single button. The button does not go back one step: it resets the navigator to one route, the
 * main list of activities, so the screens above the list are gone from the history.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { localePackageType } from '../../locale/discovery';
import { Activities, type ActivitiesScreenProps } from '../../routes';

type Props = { picture?: string; title: string; text?: string };

/** Says that nothing can be booked here, and leads to the other activities. */
export function DeadEnd({ picture, title, text }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<ActivitiesScreenProps<'ActivitiesDetail'>['navigation']>();
  /** A list that a link has opened below would keep the link's activities at the next search. */
  const leave = () => {
    // An open list lends its key to the new route, so the navigator treats it as the same screen,
    // but the route is written without params. A stack of list with params and detail thus becomes
    // the same list without them. If no list is open the key is undefined, and the navigator makes
    // a new one.
    const open = navigation.getState().routes.find(({ name }) => name === Activities.Main);
    navigation.reset({ index: 0, routes: [{ name: Activities.Main, key: open?.key }] });
  };
  return (
    <View style={styles.block}>
      <SVGBase xml={picture} />
      <TextStyled role="heading" aria-level={2} centered weight="bold" size="small">
        {title}
      </TextStyled>
      {!!text && (
        <TextStyled centered size="extraBage" color="textDisable">
          {text}
        </TextStyled>
      )}
      <Button
        type="solid"
        size="large"
        text={t(localePackageType.changeDateButtonText)}
        onPress={leave}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', padding: 8 },
  button: { marginTop: 12 },
});
