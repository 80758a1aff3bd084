import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Keyboard, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/ContainerShadow';
import { FontManager } from '@/common/components/Base/FontManager';
import { SafeAreaWrapper } from '@/common/components/Base/SafeAreaWrapper';
import { useTheme } from '@/common/components/Base/ThemeProvider';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { Validator } from '@/core/validation/Validator';
import type { CreateNewPasswordEmailUIStore } from '../stores/CreateNewPasswordEmailUIStore';
import type { CreateNewPasswordMobileUIStore } from '../stores/CreateNewPasswordMobileUIStore';
import { FormPage } from './FormPage';
import { NotePasswordSignup } from './NotePasswordSignup';
import { PasswordField } from './PasswordField';

type Props = {
  store: CreateNewPasswordEmailUIStore | CreateNewPasswordMobileUIStore;
  title: string;
  /** The address or the number of the account, and its picture. */
  account: string;
  icon: string;
};

/** Takes a new password for an account that a code has shown to be the member's. */
export const NewPasswordPage = observer(function NewPasswordPage({ store, title, account, icon }: Props) {
  const navigation = useNavigation();
  const { t } = useTranslation();
  const styles = useStyles();
  const { typography } = useTheme().color;
  const brokenRule = Validator.default.keyRenderPassword(store.password);
  return (
    <SafeAreaWrapper noneFocus={['bottom']} style={styles.screen}>
      <ContainerShadow>
        <FormPage
          buttons={
            // Fields report when they are left: a touch here leaves them, also while the button is disabled.
            <View onTouchStart={Keyboard.dismiss} style={styles.buttons}>
              <Button
                type="solid"
                size="large"
                text={t('ACCOUNT.PROFILE.PASSWORD.BUTTON.CREATE.PASSWORD')}
                disabled={store.disableCreateNewPassword}
                onPress={() => store.createNewPassword()}
              />
              <Button
                type="clear"
                size="large"
                text={t('ACCOUNT.PROFILE.PASSWORD.BUTTON.BACK')}
                onPress={() => navigation.goBack()}
              />
            </View>
          }
        >
          <Title
            type="icon"
            icon={ImageManager.v2.icon32.key_32px}
            text={t('ACCOUNT.PROFILE.PASSWORD.TEXT.NEW.PASSWORD.HEADER')}
            style={styles.header}
            textStyle={styles.headerText}
          />
          <View style={styles.account}>
            <Title text={title} />
            <Title
              type="iconShadow"
              icon={icon}
              iconShadowColor={typography.textComplete}
              text={account}
              textStyle={{ color: typography.textComplete }}
            />
          </View>
          <PasswordField
            title={t('ACCOUNT.PROFILE.PASSWORD.TITLE.PASSWORD')}
            placeholder={t('ACCOUNT.PROFILE.PASSWORD.PLACEHOLDER.PASSWORD')}
            maxLength={100}
            value={store.password}
            onChangeText={(text) => {
              store.password = text;
            }}
            mode={store.checkPassword}
            errorMessage={brokenRule && t(brokenRule)}
            hidden={store.hidePassword}
            onToggle={() => {
              store.hidePassword = !store.hidePassword;
            }}
          />
          <PasswordField
            title={t('ACCOUNT.PROFILE.PASSWORD.PLACEHOLDER.TITLE.PASSWORD')}
            placeholder={t('ACCOUNT.PROFILE.PASSWORD.PLACEHOLDER.CONFIRM.PASSWORD')}
            maxLength={100}
            value={store.confirmPassword}
            onChangeText={(text) => {
              store.confirmPassword = text;
            }}
            mode={store.checkConfirmPassword}
            errorMessage={t('ACCOUNT.PROFILE.PASSWORD.PLACEHOLDER.ERROR.PASSWORD')}
            hidden={store.hideConfirmPassword}
            onToggle={() => {
              store.hideConfirmPassword = !store.hideConfirmPassword;
            }}
          />
          <NotePasswordSignup />
        </FormPage>
      </ContainerShadow>
    </SafeAreaWrapper>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  header: { alignItems: 'center' },
  headerText: { fontSize: FontManager.small },
  account: { gap: 8 },
  buttons: { gap: 20 },
}));
