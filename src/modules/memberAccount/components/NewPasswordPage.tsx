/*
 * Lays out the step in which a new password is set: a heading, the account it belongs to, the two
 * password fields, and the buttons at the foot. What is typed goes through `NewPasswordFields`
 * into the given store, which in turn decides whether the submit button is disabled. Pressing that
 * button runs the store's `createNewPassword` through `OneAtATime`, while the other button just
 * goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import type { CreateNewPasswordEmailUIStore } from '../stores/CreateNewPasswordEmailUIStore';
import type { CreateNewPasswordMobileUIStore } from '../stores/CreateNewPasswordMobileUIStore';
import { FormPage } from './FormPage';
import { NewPasswordFields } from './NewPasswordFields';

/**
 * These are translation keys, which `NewPasswordFields` translates itself. Only the repetition has
 * an `error` here: the message for the password comes from the rule it breaks.
 */
const texts = {
  password: {
    title: 'ACCOUNT.PROFILE.PASSWORD.TITLE.PASSWORD',
    placeholder: 'ACCOUNT.PROFILE.PASSWORD.PLACEHOLDER.PASSWORD',
  },
  repeated: {
    title: 'ACCOUNT.PROFILE.PASSWORD.PLACEHOLDER.TITLE.PASSWORD',
    placeholder: 'ACCOUNT.PROFILE.PASSWORD.PLACEHOLDER.CONFIRM.PASSWORD',
    error: 'ACCOUNT.PROFILE.PASSWORD.PLACEHOLDER.ERROR.PASSWORD',
  },
};

type Props = {
  /**
   * Either store fits because the page uses only what both have: the password fields with their
   * checks, `disableCreateNewPassword` and `createNewPassword()`. Anything more that is used here
   * must exist in both, or the union no longer compiles.
   */
  store: CreateNewPasswordEmailUIStore | CreateNewPasswordMobileUIStore;
  title: string;
  /** The address or the number of the account, and its picture. */
  account: string;
  icon: string;
};

/** Takes a new password for an account that a code has shown to be the member's. */
export const NewPasswordPage = observer(function NewPasswordPage({ store, title, account, icon }: Props) {
  // Serves the back button alone. The page does not navigate after `createNewPassword()`, so
  // moving on is not its task.
  const navigation = useNavigation();
  const { t } = useTranslation();
  const styles = useStyles();
  const { typography } = useTheme().color;
  // The initialiser function runs once per mounted page, so every press goes through the same
  // instance. One made anew on each render would not know of a request started before that render.
  const [sending] = useState(() => new OneAtATime());
  // The repetition is given a limit of 100, the same as the password, so whatever fits in the
  // first field can be repeated in the second.
  return (
    <SafeAreaWrapper noneFocus={['bottom']} style={styles.screen}>
      <ContainerShadow>
        <FormPage
          buttons={
            <View style={styles.buttons}>
              <SubmitButton
                text={t('ACCOUNT.PROFILE.PASSWORD.BUTTON.CREATE.PASSWORD')}
                disabled={store.disableCreateNewPassword}
                onPress={() => sending.run(() => store.createNewPassword())}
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
          <NewPasswordFields store={store} texts={texts} maxLengthConfirm={100} />
        </FormPage>
      </ContainerShadow>
    </SafeAreaWrapper>
  );
});

/**
 * The screen takes the full height because the scrolling part of `FormPage` is itself `flex: 1`
 * and can only fill what it is given.
 */
const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  header: { alignItems: 'center' },
  headerText: { fontSize: FontManager.small },
  account: { gap: 8 },
  buttons: { gap: 20 },
}));
