/*
 * Lays out the reviews tab from fixed samples: a board with the score and its stars, a line with
 * the package type and the sort order, a row of filters, and the reviews themselves. It takes no
 * props, so the result is the same for every activity. The score on the board and the stars read
 * the same sample, which keeps them in agreement.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { StarRating } from '@/common/components/UI/StarRating';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeReviews } from '../../../locale/discovery';
import { IconLine } from '../../IconLine';
import { Overlay } from '../../Overlay';
import { SideRow } from '../../SideRow';
import { Block } from './Block';
import { ReviewFilter } from './ReviewFilter';
import { ReviewItem } from './ReviewItem';
import { sampleFilters, sampleRating, sampleReviews } from './samples';

/** What reviews will look like. Its filters are drawn, but there is nothing for them to do yet. */
export function ActivitiesReviews() {
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  // The first filter is drawn as chosen by its place, and no state lies behind it. Filter texts
  // and user names serve as React keys, so each must be unique within its samples.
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
        <SVGBase xml={ImageManager.v2.icon20.Down_20px} width={14} height={14} color={icon.fillPrimary} />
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
        {sampleFilters.map((filter, place) => (
          <ReviewFilter key={filter.text} {...filter} isChosen={place === 0} />
        ))}
      </SideRow>
      {sampleReviews.map((review) => (
        <ReviewItem key={review.username} {...review} />
      ))}
    </Block>
  );
}

/**
 * `board` follows `row` in the style array, so its gap of 16 wins over the 4. `right` takes up the
 * free space on its left, which moves the sort order to the far edge. `toTheEdges` cancels a side
 * padding of the same size around the tab, so the filters can scroll to the edges of the screen;
 * the two have to change together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  board: { gap: 16, marginTop: 8, padding: 12, borderRadius: 8 },
  right: { marginLeft: 'auto' },
  toTheEdges: { marginHorizontal: -MAIN_PADDINGHORIZONTAL },
});
