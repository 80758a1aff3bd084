import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { HeaderTitle } from '@/common/components/Base/navbar';
import { Text } from '@/common/components/Base/Text';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager, isOpenedOutside } from '@/core/navigation/DeeplinkManager';
import { links } from '@/platform/links/links';
import { PageOrText } from './PageOrText';

type Params = { WebView: { uri?: string; title?: string; message?: string } | undefined };

/** Shows a web page inside the app, or a text where there is none. */
export function WebViewScreen({ navigation, route }: NativeStackScreenProps<Params, 'WebView'>) {
  const [{ uri = '', title = '', message = '' }] = useState(() => route.params ?? {});
  const { t } = useTranslation();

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
    <PageOrText uri={uri} title={title}>
      <Text>{message}</Text>
    </PageOrText>
  );
}
