/*
 * Shows the secret for an authenticator app as a picture and as text that a tap copies. The secret
 * lives in the security store, not in the screen: mounting asks the store for it, and unmounting
 * clears it there. The store also holds the tooltip flag, which drives both the small label above
 * the secret and the spoken announcement.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { useStores } from '@/common/functions/hook/useStores';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import { clipboard } from '@/platform/device/clipboard';
import { SheetPage } from '../../../components/SheetPage';

/**
 * Milliseconds for which the tooltip stays up after a tap.
 */
const TOOLTIP_TIME = 300;

export const SetupAuthenticatorScreen = observer(function SetupAuthenticatorScreen() {
  const { SecurityMainUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // Depends on the store alone, so drawing the screen again, as each change of the tooltip does,
  // asks for no new secret.
  useEffect(() => {
    void store.generateSecretCode();
    // Handed to React as the clean-up without being called here. It works without its object
    // because the store binds its methods.
    return store.clearSecretCode;
  }, [store]);

  const copied = t('set.up.2fa.authenticator.tooltip.copied');
  // The text is passed only while the tooltip is up and undefined otherwise, so each showing
  // counts as a new text.
  useAnnouncedOnPhone(store.tooltip ? copied : undefined);
  // One formatted text serves for display, for the clipboard and as the accessibility label;
  // should it be empty, the label falls back to the word for copying.
  const secret = TextFormatUtil.secretCodeBase32(store.secretCode);
  // The tooltip goes up without waiting for the clipboard to answer.
  const copy = () => {
    void clipboard.copy(secret);
    store.tooltip = true;
    setTimeout(() => {
      store.tooltip = false;
    }, TOOLTIP_TIME);
  };
  const line = (label: string) => (
    <TextStyled centered size="textSmall" color="textBody">
      {t(label)}
    </TextStyled>
  );

  // The frame keeps its 175 by 175 even without a picture, so the texts below do not jump once the
  // 163 by 163 code appears inside it.
  return (
    <SheetPage>
      {line('set.up.2fa.authenticator.note')}
      <View style={styles.frame}>
        {!!store.qrCode && <CachedImage source={{ uri: store.qrCode }} style={styles.code} />}
      </View>
      {line('set.up.2fa.authenticator.image.text')}
      {line('set.up.2fa.authenticator.note.secret.code')}
      <View>
        <Touchable
          accessibilityLabel={secret || t('set.up.2fa.authenticator.copy')}
          onPress={copy}
          style={styles.secret}
        >
          <TextStyled centered weight="semibold" color="textTextLink">
            {secret}
          </TextStyled>
        </Touchable>
        {store.tooltip && (
          <View role="status" style={styles.tooltip}>
            <TextStyled size="bage" color="textWhite">
              {copied}
            </TextStyled>
          </View>
        )}
      </View>
    </SheetPage>
  );
});

const useStyles = themedStyles(({ dividers, icon }) => ({
  frame: {
    width: 175,
    height: 175,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: dividers.defaultBoarder,
  },
  code: { width: 163, height: 163 },
  secret: { minHeight: 44 },
  tooltip: {
    position: 'absolute',
    top: -36,
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: icon.black,
  },
}));
