import { useEffect, useLayoutEffect, useMemo } from 'react';
import { getNormalNavbar } from '@/common/components/Base/navbar';
import { Text } from '@/common/components/Base/Text';
import { HtmlText } from '@/common/components/UI/html/HtmlText';
import { PageOrText } from '@/common/components/UI/html/PageOrText';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { NotificationHistoryManager } from '../managers/NotificationHistoryManager';
import { pageOf } from '../models/pageOf';
import type { NotificationScreenProps } from '../routes';

/** One notification: the page that it links to, or its own text. */
export function NotificationContent({ navigation, route }: NotificationScreenProps<'NotificationContent'>) {
  // A push that is tapped over this screen only changes its parameters.
  const page = useMemo(() => pageOf(route.params ?? {}, NotificationHistoryManager.notifications), [route.params]);
  useLayoutEffect(() => navigation.setOptions(getNormalNavbar(navigation, undefined, page.title)), [navigation, page]);
  useEffect(() => {
    if (page.uri) void DeeplinkManager.parse(page.uri, true);
  }, [page]);
  return (
    <PageOrText uri={page.uri} title={page.title}>
      {page.content ? <HtmlText html={page.content} /> : <Text>{page.message}</Text>}
    </PageOrText>
  );
}
