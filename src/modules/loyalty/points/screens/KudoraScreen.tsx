/*
 * Presents the achievements of KudoraUIStore as rows, each with its points and a claim button,
 * above a fixed pair of buttons for later and for all. The screen keeps no achievement data
 * itself: it reads the list and the count from the store while rendering, and observer draws it
 * again when they change. Claims go back to the store by id or all together. Its own two refs
 * serve only the jump from the detail button down to the list.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Row } from '@/common/components/Base/layout/Row';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { ImageContain } from '@/common/components/Base/pictures/ImageContain';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import type { LoyaltyScreenProps } from '../../routes';
import { ButtonPair } from '../components/welcome/ButtonPair';
import { rewardPicture } from '../components/welcome/rewardPicture';
import type { Achievement } from '../stores/KudoraAchievementUIStore';

/**
 * Gives a translation key, not a text; the caller passes it through t.
 */
function labelOf({ isGet, isGot }: Achievement): string {
  // Tested first, so an entry that is not reached reads as unfinished whatever isGot says. The
  // button's disabled flag rests on the same isGet, which keeps label and state in step.
  if (!isGet) return 'member.kudora.achievement.button.not.finish';
  // With isGet true, isGot false gives the "get" label and isGot true the "got" label.
  return isGot ? 'member.kudora.achievement.button.got' : 'member.kudora.achievement.button.get';
}

/** Welcomes a member to the programme with its achievements. */
export const KudoraScreen = observer(function KudoraScreen({ navigation }: LoyaltyScreenProps) {
  const store = useStores().MemberAccountRootStore.KudoraUIStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // Reaches the native scroll view for scrollTo. It is null until the view is mounted, hence the
  // optional call in the button.
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, because the position is needed only at a press and a new layout should
  // not cause another render. Until the first layout it is 0, which would scroll to the top.
  const listTop = useRef(0);
  return (
    <SafeAreaWrapperContent noneFocus={['bottom']}>
      <ScrollView ref={scroller} contentContainerStyle={styles.page}>
        <View>
          <TextStyled role="heading" aria-level={1} weight="bold" size="header">
            {t('member.kudora.header')}
          </TextStyled>
          <Text>{t('member.kudora.title')}</Text>
        </View>
        <View style={styles.picture}>
          <ImageContain uri={rewardPicture} paddingVertical={48} />
        </View>
        <Button
          type="clear"
          size="medium"
          text={t('member.kudora.checkdetail')}
          onPress={() => scroller.current?.scrollTo({ y: listTop.current, animated: true })}
        />
        <View
          onLayout={({ nativeEvent }) => {
            // The y of a layout event is measured from the parent. This view lies directly in the
            // scroll content, so the value is also the offset to scroll to, page padding and gaps
            // included. Inside a further wrapper it would count from that wrapper, and the jump
            // would stop too early.
            listTop.current = nativeEvent.layout.y;
          }}
        >
          <TextStyled role="heading" aria-level={2} weight="bold" size="remark">
            {t('member.kudora.achievement.header')}
          </TextStyled>
          <Row style={styles.row}>
            <SVGBase xml={ImageManager.commons.iconTrophy} width={24} height={24} />
            <TextStyled weight="bold" color="textTextLink">
              {store.countAchieve}
            </TextStyled>
          </Row>
        </View>
        {store.achievementList.map((entry) => (
          <Row key={entry.id} style={styles.row}>
            <View style={styles.texts}>
              <Text weight="bold">{entry.topic}</Text>
              <TextStyled color="textBody">{entry.detail}</TextStyled>
            </View>
            <View>
              <Button
                type="solid"
                size="small"
                text={t(labelOf(entry))}
                disabled={!entry.isGet}
                onPress={() => store.getAchieve(entry.id)}
                style={styles.claim}
              />
              <TextStyled centered weight="bold" color="textTextLink">
                {entry.point}
              </TextStyled>
            </View>
          </Row>
        ))}
      </ScrollView>
      <ButtonPair
        first={{
          type: 'outline',
          text: t('member.kudora.button.get.later'),
          // Leaves for the guide without a call to the store, so nothing is claimed on this way.
          onPress: () => navigation.navigate(MainStack.GuideScreen),
        }}
        second={{ type: 'solid', text: t('member.kudora.button.get.all'), onPress: () => store.getAllAchieve() }}
      />
    </SafeAreaWrapperContent>
  );
});

/**
 * The claim button has a fixed width, so the right-hand column stays equally wide from row to row
 * however long the label is; the texts take what is left and wrap there.
 */
const useStyles = themedStyles(({ dividers }) => ({
  page: { gap: 24, padding: 16 },
  picture: {
    alignItems: 'center',
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dividers.defaultBoarder,
  },
  row: { alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  claim: { width: 88, paddingHorizontal: 4 },
}));
