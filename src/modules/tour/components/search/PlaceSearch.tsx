import type { ReactNode } from 'react';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SearchField } from '@/common/components/Base/inputs/SearchField';
import { ClippedContainerShadow } from '@/common/components/Base/layout/ClippedContainerShadow';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { dismissOnDrag } from '@/common/functions/dismissOnDrag';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourPlace } from '../../models/search/TourPlace';
import { NotFoundTour } from '../NotFoundTour';
import { useSuggestions } from './useSuggestions';

type Choice = {
  /** The icon before a suggestion. */
  iconOf: (suggestion: TourPlace) => string | undefined;
  onPlace: (place: TourPlace) => void;
  onTour: (tourID: string) => void;
};

/** A field for a place or a tour. The children stand under it until something is typed. */
export function PlaceSearch({ children, ...choice }: Choice & { children: ReactNode }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [text, setText] = useState('');
  const [attempt, setAttempt] = useState(0);
  const suggestions = <Suggestions key={attempt} text={text} {...choice} onRetry={() => setAttempt(attempt + 1)} />;
  return (
    <ClippedContainerShadow style={styles.screen}>
      <View style={[styles.top, !!text && styles.topOverList]}>
        <Title
          isCaption
          type="iconShadow"
          icon={ImageManager.v2.icon16.Location_16px}
          text={t('tour.title.where')}
          style={styles.caption}
        />
        <SearchField
          value={text}
          onChangeText={setText}
          onClear={() => setText('')}
          placeholder={t('hotel.search.placeholderLocation')}
        />
      </View>
      <ScrollViewWapper
        key={text ? 'suggestions' : 'offers'}
        useInsetBottom
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissOnDrag}
      >
        <View style={styles.content}>{text ? suggestions : children}</View>
      </ScrollViewWapper>
    </ClippedContainerShadow>
  );
}

function Suggestions({ text, iconOf, onPlace, onTour, onRetry }: Choice & { text: string; onRetry: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  const { places, isBusy, hasFailed } = useSuggestions(text);
  if (isBusy && places.length === 0) return null;
  if (hasFailed) return <LoadFailed title={t('tour.search.failed.title')} onRetry={onRetry} />;
  if (places.length === 0) return <NotFoundTour marginTop={100} />;
  return places.map((place) => (
    <Fragment key={`${place.tourID} ${place.title} ${place.country}`}>
      <Touchable onPress={() => (place.tourID ? onTour(place.tourID) : onPlace(place))} style={styles.row}>
        <View style={styles.icon}>
          <SVGBase xml={iconOf(place)} width={16} height={16} color={fillPrimary} />
        </View>
        <View style={styles.names}>
          <Text weight="semibold">{place.title}</Text>
          {!!place.country && <Text style={styles.country}>{place.country}</Text>}
        </View>
      </Touchable>
      <HairlineDivider />
    </Fragment>
  ));
}

const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1 },
  top: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 8, backgroundColor: background.white },
  topOverList: { zIndex: 1, boxShadow: '0px 4px 4px -2px rgba(0, 0, 0, 0.08)' },
  caption: { marginBottom: 8 },
  content: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingVertical: 8 },
  icon: { width: 28 },
  names: { flex: 1 },
  country: { fontSize: FontManager.extraSmall, color: typography.textBody },
}));
