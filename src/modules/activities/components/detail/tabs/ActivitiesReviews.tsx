import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { StarRating } from '@/common/components/UI/StarRating';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeReviews } from '../../../locale/discovery';
import { IconLine } from '../../IconLine';
import { Overlay } from '../../Overlay';
import { SideRow } from '../../SideRow';
import { Block } from './Block';
import { ReviewItem } from './ReviewItem';
import { sampleFilters, sampleRating, sampleReviews } from './samples';

/** What reviews will look like. Its filters are drawn, but there is nothing for them to do yet. */
export function ActivitiesReviews() {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  const { icon16, icon20 } = ImageManager.v2;
  return (
    <Block title={t(localeReviews.title)}>
      <Overlay style={[styles.row, styles.board]}>
        <TextStyled weight="bold" size="large" color="textTextLink">
          {sampleRating.score}
          <TextStyled size="small" color="textBody">
            /5
          </TextStyled>
        </TextStyled>
        <Divider type="vertical" />
        <View>
          <StarRating reting={sampleRating.score} />
          <TextStyled weight="semibold" size="extraSmall" color="textComplete">
            {t(sampleRating.word)}
          </TextStyled>
        </View>
      </Overlay>
      <View style={styles.row}>
        <TextStyled size="bage" color="textTextLink">
          {t('Package type')}
        </TextStyled>
        <SVGBase xml={icon20.Down_20px} width={14} height={14} color={icon.fillPrimary} />
        <IconLine
          icon="sort_by_16px"
          iconSize={18}
          iconColor={icon.fillPrimary}
          color="textTextLink"
          text={t('Sort by')}
          style={styles.right}
        />
      </View>
      <SideRow tabIndex={0} style={styles.toTheEdges}>
        {sampleFilters.map((filter, place) => {
          const color = place === 0 ? 'textWhite' : 'textPrimary';
          return (
            <View key={filter.text} style={[styles.row, styles.chip, place === 0 && styles.chosen]}>
              <TextStyled size="bage" color={color} weight={'star' in filter ? 'regular' : 'bold'}>
                {filter.text}
              </TextStyled>
              {'star' in filter && <SVGBase xml={icon16[filter.star]} width={18} height={18} color={icon.pending} />}
              <TextStyled size="bage" color={color} weight="medium">
                {filter.count}
              </TextStyled>
            </View>
          );
        })}
      </SideRow>
      {sampleReviews.map((review) => (
        <ReviewItem key={review.username} {...review} />
      ))}
    </Block>
  );
}

const useStyles = themedStyles(({ background, dividers }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  board: { gap: 16, marginTop: 8, padding: 12, borderRadius: 8 },
  right: { marginLeft: 'auto' },
  toTheEdges: { marginHorizontal: -MAIN_PADDINGHORIZONTAL },
  chip: {
    height: 28,
    marginRight: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
  },
  chosen: { borderColor: background.toggleSelected, backgroundColor: background.toggleSelected },
}));
