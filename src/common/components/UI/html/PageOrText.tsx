import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Web } from '@/platform/views/Web';

/** In a browser, the address that opened the app may come here, too: the app must not show itself inside itself. */
const isPage = (uri: string) => /^https?:\/\//i.test(uri) && !(Platform.OS === 'web' && uri === window.location.href);

/** The web page at an address from outside; where that is no web page, a title above the children. */
export function PageOrText({ uri, title, children }: { uri: string; title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      {isPage(uri) ? (
        <Web uri={uri} />
      ) : (
        <ScrollViewWapper useInsetBottom>
          <MainLayout>
            <Title type="normal" text={title} style={styles.title} />
            {children}
          </MainLayout>
        </ScrollViewWapper>
      )}
    </SafeAreaWrapper>
  );
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  title: { marginTop: 12, marginBottom: 8 },
}));
