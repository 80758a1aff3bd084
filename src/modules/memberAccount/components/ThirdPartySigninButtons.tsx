/*
 * Draws one picture button for each entry of listSocial, in that order. An entry's key finds its
 * icon in the app's configuration, its text is translated for screen readers, and its type is what
 * onPress gets; the sign-in itself is left to the parent. An empty list leaves an empty row.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { AppAuthenConfigManager } from '@/core/config/AppAuthenConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import type { OAuthChannel } from '../api/OAuthChannelEnum';

type Props = { stores: RootStore; onPress: (channel: OAuthChannel) => void };

/** A button for everyone whose accounts can sign in. */
export const ThirdPartySigninButtons = observer(function ThirdPartySigninButtons({ stores, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {stores.MemberAccountRootStore.SigninUIStore.listSocial.map(({ key, type, text }) => (
        <Touchable key={key} accessibilityLabel={t(text)} onPress={() => onPress(type)} style={styles.button}>
          <SVGBase uri={AppAuthenConfigManager.get(key).icon} width={32} height={32} />
        </Touchable>
      ))}
    </View>
  );
});

/**
 * The picture is 32 wide in a button of 50, which leaves 9 on each side to touch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 27 },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});
