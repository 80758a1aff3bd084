/*
 * Draws a welcome task as a card, with picture and texts above and the points and their state
 * below. `finish` chooses the picture and enables the button; `used` puts a text in the button's
 * place. The picture is a component of its own that takes the same task, so it can be drawn
 * without the card.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { pointDisplay } from '../../models/pointsWording';
import { BonusTagUnit } from '../pieces/BonusTagUnit';

export interface WelcomeTask {
  readonly name: string;
  readonly info: string;
  readonly point: number;
  /** The task is done. */
  readonly finish: boolean;
  /** Its points have been taken. */
  readonly used: boolean;
  /**
   * The picture's address once the task is done; an empty string brings up the points sign.
   */
  readonly activeIcon: string;
  /**
   * The same for a task still to be done.
   */
  readonly disableIcon: string;
}

/** The points sign stands in for a picture that the task lacks. */
export function TaskPicture({ finish, activeIcon, disableIcon }: WelcomeTask) {
  const { pending, disable } = useTheme().color.icon;
  // Neither picture replaces the other: a finished task that has only `disableIcon` gets the
  // points sign, in the `pending` colour.
  const uri = finish ? activeIcon : disableIcon;
  // The frame is 64 high with either content, so the card keeps its layout when a picture is
  // lacking.
  return (
    <View style={[styles.picture, styles.centre]}>
      {uri ? (
        <CachedImage source={{ uri }} resizeMode="contain" style={styles.picture} />
      ) : (
        <SVGBase
          xml={ImageManager.v2.icon32.Bonus_Fill_32px}
          width={48}
          height={48}
          color={finish ? pending : disable}
        />
      )}
    </View>
  );
}

export function AchievementCardList(task: WelcomeTask) {
  const { t } = useTranslation();
  // `used` is looked at first. Unfinished and not used gives a disabled button, finished and not
  // used an enabled one, and used gives the text whatever `finish` says.
  return (
    <Card style={styles.card}>
      <Row style={styles.row}>
        <View style={styles.quarter}>
          <TaskPicture {...task} />
        </View>
        <View style={styles.texts}>
          <Title text={task.name} />
          <TextStyled color="textBody">{task.info}</TextStyled>
        </View>
      </Row>
      <Row ifJusBetween style={styles.row}>
        <BonusTagUnit text={pointDisplay(task.point)} />
        {task.used ? (
          <TextStyled weight="bold" color="textButton">
            {t('kudora.button.text.already.get')}
          </TextStyled>
        ) : (
          <Button type="solid" size="small" text={t('kudora.button.text.get')} disabled={!task.finish} />
        )}
      </Row>
    </Card>
  );
}

/**
 * `picture` sizes both the frame and the image inside it. `quarter` fixes the width of that
 * column, and `texts` takes the rest, so a long info wraps beside the picture.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 12 },
  row: { alignItems: 'center' },
  quarter: { width: '25%' },
  picture: { width: '100%', height: 64 },
  centre: { alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
});
