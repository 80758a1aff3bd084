/*
 * Lays out the icon groups of `ImageManager.v2` as one scrolling page. The list of sections drives
 * it: each entry gives a title and the name of a group, and the group's entries become rows of a
 * drawing and its key. Nothing is kept in state and nothing is fetched, so the page shows just
 * what the icon modules hold.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { ImageManager } from './ImageManager';

/**
 * The second item of each pair is a property name of `ImageManager.v2`; `as const` keeps it a
 * literal, so a misspelt group fails to compile. The test of this page relies on the order, which
 * must be that of the groups in `v2`, and on titles that start with "Icon ".
 */
const sections = [
  ['Icon 16', 'icon16'],
  ['Icon 20', 'icon20'],
  ['Icon 24', 'icon24'],
  ['Icon 32', 'icon32'],
  ['Icon 64', 'icon64'],
  ['Icon 90', 'icon90'],
] as const;

/** A page for developers: every icon beside the key that names it. */
export function IconScreen() {
  // Every icon is drawn at 32 by 32, whatever its group, so one of 16 appears doubled and one of
  // 64 halved. The divider comes before each section but the first, which gives five lines for six
  // sections.
  return (
    <SafeAreaWrapper style={styles.screen}>
      <KeyboardAwareScrollViewWapper showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MainLayout style={styles.white}>
          {sections.map(([title, group], index) => (
            <Fragment key={group}>
              {index > 0 && <Divider />}
              <Text weight="semibold" style={styles.title}>
                {title}
              </Text>
              {Object.entries(ImageManager.v2[group]).map(([key, xml]) => (
                <View key={key} style={styles.row}>
                  <SVGBase xml={xml} width={32} height={32} />
                  <Text style={styles.key}>{key}</Text>
                </View>
              ))}
            </Fragment>
          ))}
        </MainLayout>
      </KeyboardAwareScrollViewWapper>
    </SafeAreaWrapper>
  );
}

/**
 * `flexGrow` lets a short content fill the page while a long one still grows beyond it and
 * scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  content: { flexGrow: 1 },
  white: { backgroundColor: '#fff' },
  title: { fontSize: FontManager.body },
  row: { flexDirection: 'row', alignItems: 'center' },
  key: { marginLeft: 6 },
});
