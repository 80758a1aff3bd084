/*
 * Draws the welcome rewards as a summary box with a card for each task below it. One constant
 * array feeds the total, the picture grid, the finished count and the cards, so these parts agree
 * with each other as long as they go on reading from it. Nothing is loaded and no state is held: a
 * new render comes only from outside, such as from the theme or the language.
 */
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { AchievementCardList, TaskPicture, type WelcomeTask } from '../components/earn/AchievementCardList';
import { wholePoints } from '../models/pointsWording';

/**
 * The name is also the React key in the grid and in the card list, so no two tasks may share one.
 * The map at the end gives each task the same 1000 points and leaves both icons empty.
 */
const tasks: readonly WelcomeTask[] = [
  { name: 'Install app', info: 'Install Wendora on your phone', finish: true, used: false },
  { name: 'Add Fullname', info: 'Add your full name to your profile', finish: true, used: false },
  { name: 'Add Birthday', info: 'Add your date of birth to your profile', finish: false, used: false },
  { name: 'Add Email', info: 'Add an e-mail address to your account', finish: true, used: true },
  { name: 'Add Mobile No.', info: 'Add a mobile number to your account', finish: true, used: false },
].map((task) => ({ ...task, point: 1000, activeIcon: '', disableIcon: '' }));

/** The welcome rewards: a fixed showcase. */
export function KudoraRewardMain() {
  const { t } = useTranslation();
  const styles = useStyles();
  // One element, placed on both sides of the pill's text. The colour comes from a hook, so this
  // line has to run on each render and cannot move behind a condition.
  const sign = <SVGBase xml={ImageManager.v2.icon16.Bonus_Fill_16px} color={useTheme().color.icon.strokeWhite} />;
  // Adds up the whole set, finished or not: 5 tasks of 1000 give 5000. The strip below counts the
  // finished ones instead, which gives 4/5 for these tasks.
  const total = tasks.reduce((sum, { point }) => sum + point, 0);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.summary}>
        <Row style={styles.pill}>
          {sign}
          <TextStyled weight="bold" color="textWhite">
            {t('kudora.earn.welcome.reward.text')}
          </TextStyled>
          {sign}
        </Row>
        <TextStyled centered weight="bold" size="header" color="textButton">
          {t('kudora.reward.get.points', { Points: wholePoints(total) })}
        </TextStyled>
        <Row style={styles.grid}>
          {tasks.map((task) => (
            <View key={task.name} style={styles.cell}>
              <TaskPicture {...task} />
              <TextStyled centered weight="semibold" size="extraSmall">
                {task.name}
              </TextStyled>
            </View>
          ))}
        </Row>
        <Row style={styles.strip}>
          <TextStyled color="textWhite">{`${t('kudora.achievement.text')} : `}</TextStyled>
          <TextStyled
            weight="bold"
            color="textWhite"
          >{`${tasks.filter(({ finish }) => finish).length}/${tasks.length}`}</TextStyled>
        </Row>
      </View>
      {tasks.map((task) => (
        <AchievementCardList key={task.name} {...task} />
      ))}
    </ScrollView>
  );
}

/**
 * Three cells of 33.33% come to 99.99% and so fit on one line; a little more would leave only two.
 * Five tasks thus stand as three and two, the second line centred. The strip has square corners of
 * its own, and overflow: 'hidden' on the summary cuts them to its radius.
 */
const useStyles = themedStyles(({ background, button, icon }) => ({
  page: { gap: 8, padding: 16 },
  summary: {
    gap: 12,
    marginBottom: 8,
    paddingTop: 16,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: background.whiteOverlay,
  },
  pill: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: icon.error,
  },
  grid: { flexWrap: 'wrap', justifyContent: 'center', rowGap: 8 },
  cell: { width: '33.33%', alignItems: 'center', paddingHorizontal: 4 },
  strip: { alignItems: 'center', justifyContent: 'center', height: 36, backgroundColor: button.primaryNormal },
}));
