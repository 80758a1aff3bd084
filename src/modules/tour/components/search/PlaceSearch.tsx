/*
 * Shows a search field with either the caller's children or the suggestions for the typed text
 * below it. The text is kept here and drives both. Each change goes to `useSuggestions`, and the
 * outcome is drawn as nothing yet, a failure with retry, an empty result, or a list. A pressed
 * suggestion is reported as a tour or as a place; what happens next is up to the caller.
 */
import type { ReactNode } from 'react';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ClippedContainerShadow } from '@/common/components/Base/layout/ClippedContainerShadow';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { SuggestField } from '@/common/components/UI/SuggestField';
import { dismissOnDrag } from '@/common/functions/dismissOnDrag';
import { useSuggestions } from '@/common/functions/hook/useSuggestions';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { suggestPlaces } from '../../managers/suggestPlaces';
import type { TourPlace } from '../../models/search/TourPlace';
import { NotFoundTour } from '../NotFoundTour';

type Choice = {
  /** The icon before a suggestion. */
  iconOf: (suggestion: TourPlace) => string | undefined;
  /**
   * For suggestions without a `tourID`; gets the whole suggestion.
   */
  onPlace: (place: TourPlace) => void;
  /**
   * For suggestions that carry a `tourID`; gets only that.
   */
  onTour: (tourID: string) => void;
};

/** A field for a place or a tour. The children stand under it until something is typed. */
export function PlaceSearch({ children, ...choice }: Choice & { children: ReactNode }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Any text that is not empty replaces the children, and clearing the field brings them back.
  const [text, setText] = useState('');
  // The key has two values, so the scroll view is made anew, and starts at the top, when switching
  // between children and suggestions, but not with every letter. Handled taps let a suggestion be
  // pressed while the keyboard is open, without a first tap just to close it.
  return (
    <ClippedContainerShadow style={styles.screen}>
      <SuggestField
        title={t('tour.title.where')}
        icon={ImageManager.v2.icon16.Location_16px}
        value={text}
        onChangeText={setText}
        placeholder={t('hotel.search.placeholderLocation')}
      />
      <ScrollViewWapper
        key={text ? 'suggestions' : 'offers'}
        useInsetBottom
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissOnDrag}
      >
        <View style={styles.content}>{text ? <Suggestions text={text} {...choice} /> : children}</View>
      </ScrollViewWapper>
    </ClippedContainerShadow>
  );
}

function Suggestions({ text, iconOf, onPlace, onTour }: Choice & { text: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  // The default covers the time when there are no suggestions at all, so the checks below can rely
  // on a list.
  const { suggestions: places = [], isBusy, hasFailed, retry } = useSuggestions(text, suggestPlaces);
  // Must come before the check for an empty list, or "not found" would show while the search still
  // runs. If places are already at hand, a running search does not blank them out.
  if (isBusy && places.length === 0) return null;
  // Also before the empty check, because a failed search would otherwise read as one without
  // results. It takes the place of any suggestions still held.
  if (hasFailed) return <LoadFailed title={t('tour.search.failed.title')} onRetry={retry} />;
  if (places.length === 0) return <NotFoundTour marginTop={100} />;
  // Suggestions need not have a `tourID`, so title and country are part of the key to tell them
  // apart. Pressing one with an id calls `onTour`, any other `onPlace`.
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

/**
 * The icon column has a fixed width, 12 more than the icon itself, so the names start at the same
 * position in each row.
 */
const useStyles = themedStyles(({ typography }) => ({
  screen: { flex: 1 },
  content: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingVertical: 8 },
  icon: { width: 28 },
  names: { flex: 1 },
  country: { fontSize: FontManager.extraSmall, color: typography.textBody },
}));
