/*
 * Shows a picture and two texts about the confirmation mail, and below them a button to send it
 * again. The screen keeps no state and sends nothing itself: the address, the function that
 * resends and the cooldown all come with the route's params, so whoever navigates here decides
 * whether a resend is possible.
 */
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '../../components/AccountPage';
import { ResendButton } from '../../components/ResendButton';
import type { AuthScreenProps } from '../../routes';

/** Tells that a mail to confirm the address is on its way. */
export function VerifyEmailScreen({ route }: AuthScreenProps<'VerifyEmail'>) {
  // The params may be missing altogether. The empty object then leaves all three undefined, and
  // the page shows without the button, as it also does when params come without resend. The
  // address is used only as the argument of resend; it is not shown in the texts.
  const { email, resend, resendCooldown } = route.params ?? {};
  const { t } = useTranslation();
  return (
    <AccountPage>
      <ContainerShadow>
        <KeyboardAwareScrollViewWapper showsVerticalScrollIndicator={false}>
          <MainLayout style={styles.body}>
            <SVGBase xml={ImageManager.v2.commons.Email_OTP} />
            <TextStyled weight="bold" size="small" centered style={styles.header}>
              {t('member.verify.email.header')}
            </TextStyled>
            <TextStyled size="textSmall" color="textBody" centered style={styles.text}>
              {t('member.verify.email.title')}
            </TextStyled>
          </MainLayout>
        </KeyboardAwareScrollViewWapper>
      </ContainerShadow>
      {resend && (
        <FixBottomView>
          <ResendButton resend={() => resend(email)} cooldown={resendCooldown} />
        </FixBottomView>
      )}
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingHorizontal: 3 * MAIN_PADDINGHORIZONTAL },
  header: { marginTop: 16 },
  text: { marginTop: 12 },
});
