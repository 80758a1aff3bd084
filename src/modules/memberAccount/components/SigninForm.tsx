/*
 * Lays out a sign-in tab: the account field that comes in as children, the password, the button,
 * two links and the social buttons. The store holds the password and decides, through
 * disableSignin, whether signing in is open; the form clears it on arrival and on leaving. The
 * button and the keyboard's last key both end in signin. The links first set the tab in the other
 * screen's store and then navigate.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import type { InputTextMode } from '@/common/components/Base/inputs/InputTextModeEnum';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import type { OAuthChannel } from '../api/OAuthChannelEnum';
import { Auth, type AuthScreenProps } from '../routes';
import { PasswordField } from './PasswordField';
import { ThirdPartySigninButtons } from './ThirdPartySigninButtons';

/** What the sign-in screen hands to each of its tabs. */
export type SigninTabProps = AuthScreenProps<'SigninScreen'> & { onSocial: (channel: OAuthChannel) => void };

type Props = Pick<SigninTabProps, 'navigation' | 'onSocial'> & {
  /**
   * The least that a tab's store must offer. The form writes password and hidePassword straight
   * into it, so both must be writable, and observable for the field to follow.
   */
  store: {
    password: string;
    hidePassword: boolean;
    readonly checkPassword: InputTextMode;
    readonly disableSignin: boolean;
    clearStore: () => void;
  };
  onSignin: () => Promise<void>;
  /** The tab of the same account on the screens for a new one and for a forgotten password. */
  tab: number;
  passwordTitle: string;
  passwordError: string;
  forgotText: string;
  /** The field that names the account. */
  children: ReactNode;
};

/** One way to sign in, with the ways round it. */
export const SigninForm = observer(function SigninForm(props: Props) {
  const { store, onSignin, tab, passwordTitle, passwordError, forgotText, navigation, onSocial, children } = props;
  const stores = useStores();
  const { ForgotPasswordUIStore, SignupUIStore } = stores.MemberAccountRootStore;
  const { t } = useTranslation();
  // Made once for each mounted form, so that the signin of every render goes through the same
  // object.
  const [sending] = useState(() => new OneAtATime());
  // Runs before the first paint, so that what was left in the store does not show; the cleanup
  // clears it again on unmount or when another store comes in.
  useLayoutEffect(() => {
    store.clearStore();
    return () => store.clearStore();
  }, [store]);

  // The keyboard's last key is not disabled with the button, so its handler asks disableSignin
  // itself before it calls this.
  const signin = () => sending.run(onSignin);
  // Called while rendering, it gives back the press handler. The tab is set before navigating, so
  // that it is there when the other screen opens: with tab 1, currentIndexTab is 1 before the move
  // to Signup.
  const open = (other: { currentIndexTab: number }, route: typeof Auth.ForgotPassword | typeof Auth.Signup) => () => {
    other.currentIndexTab = tab;
    navigation.navigate(route);
  };
  return (
    <View style={styles.page}>
      <View style={styles.box}>
        {children}
        <PasswordField
          title={passwordTitle}
          placeholder={t('member.signin.email.placeolder.password')}
          maxLength={100}
          value={store.password}
          onChangeText={(text) => {
            store.password = text;
          }}
          mode={store.checkPassword}
          errorMessage={passwordError}
          onSubmit={() => !store.disableSignin && signin()}
          hidden={store.hidePassword}
          onToggle={() => {
            store.hidePassword = !store.hidePassword;
          }}
        />
        <SubmitButton
          text={t('member.signin.button.signin')}
          disabled={store.disableSignin}
          onPress={signin}
          containerStyle={styles.signin}
        />
        <View style={styles.links}>
          <Button
            type="clear"
            size="large"
            text={forgotText}
            onPress={open(ForgotPasswordUIStore, Auth.ForgotPassword)}
          />
          <Button
            type="clear"
            size="large"
            text={t('member.signin.button.create')}
            onPress={open(SignupUIStore, Auth.Signup)}
          />
        </View>
      </View>
      <ThirdPartySigninButtons stores={stores} onPress={onSocial} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  box: { gap: 16, padding: 12, borderRadius: 16, backgroundColor: ColorManager.neutral5 },
  signin: { marginTop: 8 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
