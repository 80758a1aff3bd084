import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ColorManager } from '@/common/components/Base/ColorManager';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { OAuthChannel } from '../api/OAuthChannelEnum';
import { ThirdPartySigninButtons } from './ThirdPartySigninButtons';

type Props = {
  /** Nothing to sign in with yet. */
  disabled: boolean;
  onSignin: () => void;
  forgotText: string;
  onForgot: () => void;
  onCreate: () => void;
  onSocial: (channel: OAuthChannel) => void;
  /** The fields. */
  children: ReactNode;
};

/** One way to sign in, with the ways round it. */
export function SigninForm({ disabled, onSignin, forgotText, onForgot, onCreate, onSocial, children }: Props) {
  const stores = useStores();
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <View style={styles.box}>
        {children}
        <Button
          type="solid"
          size="large"
          text={t('member.signin.button.signin')}
          disabled={disabled}
          onPress={onSignin}
          containerStyle={styles.signin}
        />
        <View style={styles.links}>
          <Button type="clear" size="large" text={forgotText} onPress={onForgot} />
          <Button type="clear" size="large" text={t('member.signin.button.create')} onPress={onCreate} />
        </View>
      </View>
      <ThirdPartySigninButtons stores={stores} onPress={onSocial} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  box: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: ColorManager.neutral5 },
  signin: { marginTop: 8 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
