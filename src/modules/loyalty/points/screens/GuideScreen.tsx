/*
 * Shows the guide as pages that can be swiped or stepped through with a button. The page index
 * lives here and is the one source for the pager, the markers and the next button, so a swipe and
 * a press stay in step. Both skipping and passing the last page end in `goHome`.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { Row } from '@/common/components/Base/layout/Row';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Pager } from '@/common/components/Base/tabs/Pager';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { RemotePicture } from '@/platform/views/RemotePicture';
import type { LoyaltyScreenProps } from '../../routes';
import { ButtonPair } from '../components/welcome/ButtonPair';
import { rewardPicture } from '../components/welcome/rewardPicture';

/**
 * The numbers count from 1 because they are part of the translation keys, such as
 * `guide.page.1.header`; the index counts from 0.
 */
const PAGES = [1, 2, 3];

/** Three pages on the points programme, ending at home. */
export function GuideScreen({ navigation }: LoyaltyScreenProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [index, setIndex] = useState(0);
  // The screen's width serves as a first guess until the pager reports its own through `onWidth`.
  const [width, setWidth] = useState(CM.screenWidth());
  // Created by a function so that one animated value lasts as long as the screen; a new one on
  // each render would lose the pager's position.
  const [offset] = useState(() => new Animated.Value(0));
  // A reset replaces the whole stack, so going back from home does not return to the guide.
  const goHome = () => navigation.reset({ index: 0, routes: [{ name: MainStack.Home }] });
  // With three pages, index 0 goes to 1 and 1 to 2; at 2 the next press leaves for home.
  const next = () => (index < PAGES.length - 1 ? setIndex(index + 1) : goHome());
  // Built on each render, so the texts follow a change of language.
  const pages = PAGES.map((page) => ({
    key: String(page),
    content: (
      <View style={styles.page}>
        <RemotePicture uri={rewardPicture} resizeMode="contain" style={styles.picture} />
        <TextStyled centered weight="bold" size="header">
          {t(`guide.page.${page}.header`)}
        </TextStyled>
        <Text centered>{t(`guide.page.${page}.title`)}</Text>
      </View>
    ),
  }));
  // The bottom edge is left out of the safe area here, since the button pair forms the foot of the
  // screen.
  return (
    <SafeAreaWrapperContent noneFocus={['bottom']}>
      <Pager
        swipeEnabled
        pages={pages}
        index={index}
        onTurn={setIndex}
        offset={offset}
        width={width}
        onWidth={setWidth}
      />
      <Row style={styles.markers}>
        {PAGES.map((page, place) => (
          <View key={page} style={[styles.marker, place === index && styles.current]} />
        ))}
      </Row>
      <ButtonPair
        first={{ type: 'clear', text: t('guide.page.skip'), onPress: goHome }}
        second={{ type: 'solid', text: t('guide.page.next'), onPress: next }}
      />
    </SafeAreaWrapperContent>
  );
}

/**
 * The styles come from the theme's colours; `current` stands after `marker` in the style array, so
 * its background wins on the marker of the open page.
 */
const useStyles = themedStyles(({ background, icon }) => ({
  page: { flex: 1, justifyContent: 'center', gap: 12, padding: 16 },
  picture: { width: '100%', height: '45%' },
  markers: { justifyContent: 'center', gap: 8, paddingVertical: 16 },
  marker: { width: 40, height: 4, borderRadius: 2, backgroundColor: background.selected },
  current: { backgroundColor: icon.black },
}));
