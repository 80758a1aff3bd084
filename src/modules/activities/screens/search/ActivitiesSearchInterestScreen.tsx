/*
 * Takes the traveller's interest as typed text, a category, a suggestion, a recent search or the
 * present position, and puts it in the search store. While the field holds text, suggestions for
 * it replace the ready-made choices. `finish` and `searchAround` store the choice and go back,
 * each after checking that this screen is still in front. A suggestion that names an activity
 * opens its page and leaves the search as it was.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { Loading } from '@/common/components/Base/loading/Loading';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { SuggestField } from '@/common/components/UI/SuggestField';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { location } from '@/platform/device/location';
import { CategoriesPaginationComponent } from '../../components/search/CategoriesPaginationComponent';
import { RecentSearches } from '../../components/search/RecentSearches';
import { Section } from '../../components/search/Section';
import { Suggestions } from '../../components/search/Suggestions';
import { TopDestinations } from '../../components/search/TopDestinations';
import { useQueries } from '../../components/search/useQueries';
import { loadSearchContent } from '../../managers/loadContent';
import { ModelAutoComplete } from '../../models/ModelAutoComplete';
import { Activities, type ActivitiesScreenProps } from '../../routes';

/** Chooses what to look for. Every choice leads back, but that of an activity, which opens it. */
export const ActivitiesSearchInterestScreen = observer(function ActivitiesSearchInterestScreen({
  navigation,
}: ActivitiesScreenProps<'ActivitiesSearchInterest'>) {
  const { searchStore } = useStores().ActivitiesRootStore;
  const styles = useStyles();
  const { t } = useTranslation();
  // Stays local until it is submitted, so leaving the screen drops it. Blanks count as text here
  // and bring up the suggestions, but they are trimmed on submit and then refused.
  const [text, setText] = useState('');
  // After a failure, an empty category section disappears and a retry shows; without one, the
  // section stays even when empty. Recent searches and the present position are offered either
  // way.
  const { content, retry } = useQueries(loadSearchContent);
  // Like every hook here, this has to stand above the early return, or the number of hooks would
  // change once the content arrives.
  useEffect(() => void searchStore.getHistory(), [searchStore]);
  if (!content) return <Loading />;

  const finish = (choice: Partial<ModelAutoComplete>) => {
    // An empty title is no choice. The focus check catches a second press during the way back,
    // which would otherwise go back one screen too far.
    if (!choice.title || !navigation.isFocused()) return;
    // Callers hand over only what they know, a title and key for a category or just a title for
    // typed text, and the full model is made here.
    searchStore.choose(new ModelAutoComplete(choice));
    navigation.goBack();
  };
  // The id decides: with one, the detail page opens on top and this screen stays below it; without
  // one, the suggestion is handled like any other choice.
  const follow = (suggestion: ModelAutoComplete) =>
    suggestion.activityId ? navigation.navigate(Activities.Detail, { id: suggestion.activityId }) : finish(suggestion);
  const searchAround = async () => {
    const here = await location.lastKnown();
    // The position is awaited, and the traveller may have left or chosen something else by then.
    // The focus is therefore checked after the wait, not before it. Without a known position
    // nothing happens and the screen stays.
    if (!here || !navigation.isFocused()) return;
    searchStore.chooseCurrentLocation(t('activity.title.input.currentLocation'), here);
    navigation.goBack();
  };

  const { icon16, icon20 } = ImageManager.v2;
  // With the keyboard open, `keyboardShouldPersistTaps` set to 'handled' lets the first tap reach
  // a choice instead of only closing the keyboard.
  return (
    <View style={styles.screen}>
      <SuggestField
        title={t('activity.title.whatInterests')}
        icon={icon16.Location_16px}
        keepPlaceholder
        value={text}
        onChangeText={setText}
        placeholder={t('activity.title.interests')}
        onSubmitEditing={() => finish({ title: text.trim() })}
        iconLeft={icon20.Search_20px}
        style={styles.field}
      />
      {text ? (
        <Suggestions text={text} onChoose={follow} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.choices}>
          <Touchable onPress={searchAround} style={styles.around}>
            <SVGBase xml={icon20.sender_20px} width={17} height={17} />
            <TextStyled size="textSmall" color="textTextLink">
              {t('activity.title.currentLocation')}
            </TextStyled>
          </Touchable>
          <Divider containerStyle={styles.inset} />
          {(content.categories.length > 0 || !content.hasFailed) && (
            <Section title={t('activity.title.activitiesCategory')}>
              <CategoriesPaginationComponent
                data={content.categories}
                onPressItem={({ value, key }) => finish({ title: value, key })}
              />
            </Section>
          )}
          {content.suggestions.length > 0 && (
            <Section title={t('activity.title.poppular.suggestion')}>
              <TopDestinations data={content.suggestions} onPressItem={({ value }) => finish({ title: value })} />
            </Section>
          )}
          {content.hasFailed && <LoadFailed title={t('activities.main.failed.title')} onRetry={retry} />}
          <RecentSearches onChoose={finish} />
        </ScrollView>
      )}
    </View>
  );
});

/**
 * `choices` has no side padding, so the position row and the divider bring their own margin, while
 * the sections get the full width.
 */
const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  field: { paddingTop: 8 },
  choices: { paddingBottom: MAIN_PADDINGBOTTOM },
  around: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
  },
  inset: { marginHorizontal: MAIN_PADDINGHORIZONTAL },
}));
