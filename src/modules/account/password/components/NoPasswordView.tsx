/*
 * Draws a picture, a title and an explanation above a single button. It touches neither stores nor
 * navigation: the press goes to `onCreate`, which the opening screen uses to move on to the form
 * for a first password.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { SheetPage } from '../../components/SheetPage';

/** Shown to an account that signs in only through others. */
export function NoPasswordView({ onCreate }: { onCreate: () => void }) {
  const { t } = useTranslation();
  // Despite the key's ending this is the text of the button. The heading has a key of its own.
  const label = t('change.password.create.password.title');
  return (
    <SheetPage buttons={<Button type="solid" size="large" text={label} onPress={onCreate} />}>
      <View style={styles.message}>
        <SVGBase xml={ImageManager.commons.nopassword_icon} />
        <TextStyled centered size="small" weight="bold">
          {t('change.password.no.password.title')}
        </TextStyled>
        <TextStyled centered size="textSmall" color="textBody">
          {t('change.password.no.password.message')}
        </TextStyled>
      </View>
    </SheetPage>
  );
}

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: 12, paddingTop: 48, paddingHorizontal: 16 } });
