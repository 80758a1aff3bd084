/*
 * Shows one help article under the title of its issue, followed by a card that asks whether it
 * helped. All texts of the article come from the store, where the list of issues put them before
 * moving here. The two thumbs are built by one local function and hand their taps to the store. On
 * leaving, the article is emptied from the store again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card, PlainCard } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { NoteBox } from '../../components/NoteBox';
import { SheetPage } from '../../components/SheetPage';

export const HelpDetailScreen = observer(function HelpDetailScreen() {
  const { HelpCenterUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  // Gives back the method without calling it, so that React runs it as the cleanup when the screen
  // goes away. Calling it here would empty the article as soon as it opened. React calls it
  // without its object, which works because the store binds its methods.
  useEffect(() => store.clearDetail, [store]);

  const { Thumb_Up_20px, Thumb_Down_20px } = ImageManager.v2.icon20;
  // Makes one thumb with its count. The spoken label joins the translated word and the count, as
  // the picture alone says nothing to a screen reader. The count is a ready-made text, comma
  // included, and is shown as given.
  const vote = (thumb: string, count: string, label: string, onPress: () => void) => (
    <Card accessibilityLabel={`${t(label)} ${count}`} onPress={onPress} style={styles.vote}>
      <SVGBase xml={thumb} color={icon.fillPrimary} />
      <TextStyled size="textSmall">{count}</TextStyled>
    </Card>
  );
  return (
    <SheetPage>
      <View style={styles.issue}>
        <Title type="normal" text={`${t('help.center.issues.title')} : `} />
        <TextStyled size="textSmall">{store.issuesTitle}</TextStyled>
      </View>
      <Title type="icon" icon={ImageManager.v2.icon24.Notice_24px} iconColor={icon.error} text={store.detailTitle} />
      <TextStyled size="textSmall" style={styles.article}>
        {store.detail}
      </TextStyled>
      <PlainCard>
        <Title type="normal" text={t('help.center.feedback.title')} />
        <View style={styles.feedback}>
          <TextStyled size="textSmall" weight="semibold" style={styles.question}>
            {t('help.center.feedback.action.text')}
          </TextStyled>
          {vote(Thumb_Up_20px, '1,012', 'help.center.feedback.like', store.likeFeedback)}
          {vote(Thumb_Down_20px, '13', 'help.center.feedback.unlike', store.unLikeFeedback)}
        </View>
      </PlainCard>
      <NoteBox text={t('help.center.feedback.note')} />
    </SheetPage>
  );
});

/**
 * The question takes the free width and so pushes both thumbs to the right edge; the issue's title
 * may wrap below its label.
 */
const styles = StyleSheet.create({
  issue: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  article: { lineHeight: 20 },
  feedback: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  question: { flex: 1 },
  vote: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 8 },
});
