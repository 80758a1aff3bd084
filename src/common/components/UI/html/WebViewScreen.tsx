import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { HeaderTitle } from '@/common/components/Base/navbar';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager, isOpenedOutside } from '@/core/navigation/DeeplinkManager';
import { links } from '@/platform/links/links';
import { Web } from '@/platform/views/Web';

type Params = { WebView: { uri?: string; title?: string; message?: string } | undefined };

/** In a browser, the address that opened the app may come here, too: the app must not show itself inside itself. */
const isPage = (uri: string) => /^https?:\/\//i.test(uri) && !(Platform.OS === 'web' && uri === window.location.href);

/** Shows a web page inside the app, or a text where there is none. */
export function WebViewScreen({ navigation, route }: NativeStackScreenProps<Params, 'WebView'>) {
  const [{ uri = '', title = '', message = '' }] = useState(() => route.params ?? {});
  const { t } = useTranslation();
  const styles = useStyles();

  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={title || t('web.view.title')} /> });
  }, [navigation, title, t]);

  // Some addresses belong outside the app, and some to a page of the app's own. Meanwhile the page already loads.
  useEffect(() => {
    const follow = async () => {
      if (!uri || !(await links.canOpen(uri))) return;
      if (!isOpenedOutside(uri)) await DeeplinkManager.parse(uri, true);
      else if (await links.open(uri)) navigation.pop();
    };
    void follow();
  }, [uri, navigation]);

  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      {isPage(uri) ? (
        <Web uri={uri} />
      ) : (
        <ScrollViewWapper useInsetBottom>
          <MainLayout>
            <Title type="normal" text={title} style={styles.title} />
            <Text>{message}</Text>
          </MainLayout>
        </ScrollViewWapper>
      )}
    </SafeAreaWrapper>
  );
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  title: { marginBottom: 8 },
}));
