/*
 * Shows a searchable list of choices and passes taps and typed text up to its owner, which holds
 * the search text, the marked id and the items. A tap calls `onChoose`, and the mark moves only
 * when a new `markedId` comes down. In a browser one key handler on the outermost view serves the
 * field and the rows; it finds rows by the position in their test ids, so these ids are part of
 * how the list works.
 */
import { memo, useEffect, useRef } from 'react';
import { Keyboard, type KeyDownEvent, Platform, Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Radio } from '@/common/components/Base/inputs/Radio';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { dismissOnDrag } from '@/common/functions/dismissOnDrag';
import { useInsets } from '@/common/functions/hook/useInsets';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { LongList } from '@/platform/views/LongList';
import type { LongListHandle } from '@/platform/views/LongList.types';

export type Choice = {
  valueId?: number | string | null;
  valueTitle?: string;
  valueSubTitle?: string;
  /** The address of a picture: a flag, or with a subtitle a logo. */
  valueIcon?: string;
};

type Props<Item extends Choice> = {
  /**
   * Shown as they come: the search text does not filter them here, so the caller must pass the
   * narrowed list.
   */
  items: readonly Item[];
  /** The id of the marked row. */
  markedId: Choice['valueId'];
  /** The rows are buttons: a tap is the whole choice. */
  withoutMarks?: boolean;
  onChoose: (item: Item) => void;
  searchField: Pick<TextInputProps, 'placeholder' | 'iconLeft' | 'iconLeftColor' | 'iconRight'>;
  search: string;
  onSearch: (text: string) => void;
  /** The button is there only with it. */
  onDone?: () => void;
};

/** A screen's body for one choice out of a long list: a search field, the rows and a button. */
export function ChoiceList<Item extends Choice>(props: Props<Item>) {
  const { items, markedId, withoutMarks, onChoose, searchField, search, onSearch, onDone } = props;
  const styles = useStyles();
  const { t } = useTranslation();
  const { bottom } = useInsets();
  const list = useRef<LongListHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is found begins at the top
  useEffect(() => list.current?.scrollToTop(), [search]);

  // Only the first match is marked, even if an id occurs twice. Without a match this is -1, for
  // instance when the search has removed the marked row, and `Math.max` then makes row 0 the
  // entry, so that Tab can still reach the rows.
  const marked = items.findIndex(({ valueId }) => isMarked(valueId, markedId));
  return (
    <View {...keys} style={styles.screen}>
      <View style={styles.band}>
        <TextInput
          {...searchField}
          editable
          changeRealtime
          value={search}
          onChangeText={onSearch}
          returnKeyType="search"
        />
      </View>
      <View
        role={withoutMarks ? 'group' : 'radiogroup'}
        accessibilityLabel={searchField.placeholder}
        style={fixed.list}
      >
        <LongList
          ref={list}
          rows={items.map((item, index) => ({ item, index }))}
          keyOf={keyOf}
          rowHeight={ROW_HEIGHT}
          renderRow={({ item, index }) => (
            <ChoiceRow
              item={item}
              index={index}
              isMarked={withoutMarks ? undefined : index === marked}
              isEntry={index === Math.max(marked, 0)}
              onChoose={onChoose as (item: Choice) => void}
            />
          )}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={dismissOnDrag}
          contentContainerStyle={[fixed.rows, { paddingBottom: 12 + (onDone ? 0 : bottom) }]}
        />
      </View>
      {onDone && (
        <FixBottomView>
          <Button type="solid" size="large" text={t('flight.button.done')} onPress={onDone} />
        </FixBottomView>
      )}
    </View>
  );
}

const ROW_HEIGHT = 45;
/**
 * `valueId` may be missing or occur twice, but a position is unique. After a search the same key
 * can stand for another item, so a row must not keep state about its item.
 */
const keyOf = ({ index }: { index: number }) => String(index);
/**
 * Without the check for undefined, a list with nothing chosen would mark a row that has no id. The
 * comparison is strict: 1 does not match '1', while null matches null.
 */
const isMarked = (id: Choice['valueId'], markedId: Choice['valueId']) => id !== undefined && id === markedId;

type RowProps = {
  item: Choice;
  index: number;
  /** Absent in a list without marks. */
  isMarked?: boolean;
  /** The row that the keyboard enters the list by. */
  isEntry: boolean;
  onChoose: (item: Choice) => void;
};

/**
 * The objects made for `rows` are new at each render, but a row gets `item` and `index` apart, so
 * `memo` can skip it as long as the caller keeps its items and `onChoose` the same.
 */
const ChoiceRow = memo(function ChoiceRow({ item, index, isMarked, isEntry, onChoose }: RowProps) {
  const { valueTitle, valueSubTitle, valueIcon } = item;
  const styles = useStyles();
  // An undefined `isMarked` makes a plain button, while false makes a radio that is off. A
  // `tabIndex` of -1 takes a row out of the Tab order, yet `focus()` in `onKey` still reaches it.
  return (
    <Pressable
      accessibilityRole={isMarked === undefined ? 'button' : 'radio'}
      accessibilityLabel={[valueTitle, valueSubTitle].filter(Boolean).join(', ')}
      aria-checked={isMarked}
      testID={`${ROW}${index}`}
      tabIndex={isEntry ? 0 : -1}
      onPress={() => {
        Keyboard.dismiss();
        onChoose(item);
      }}
      style={styles.row}
    >
      {!!valueIcon && (
        <CachedImage
          source={{ uri: valueIcon }}
          resizeMode={valueSubTitle ? 'contain' : 'cover'}
          style={valueSubTitle ? fixed.logo : styles.flag}
        />
      )}
      <View style={fixed.texts}>
        <Text weight="semibold" style={styles.text}>
          {valueTitle}
        </Text>
        {!!valueSubTitle && (
          <Text weight="semibold" style={[styles.text, styles.subtitle]}>
            {valueSubTitle}
          </Text>
        )}
      </View>
      {isMarked !== undefined && <Radio value={isMarked} />}
    </Pressable>
  );
});

/**
 * Written into the rows' test ids and cut off again in `onKey`, which needs the bare position
 * right after it.
 */
const ROW = 'choice-';

/** In a browser the arrow keys lead from the search field to the rows, and from row to row. */
function onKey(event: KeyDownEvent): void {
  const { testid } = (event.target as unknown as HTMLElement).dataset;
  // 'choice-4' gives 4. A target without such an id, like the search field, gives -1: ArrowDown
  // then leads to row 0, and ArrowUp looks for row -2, which does not exist.
  const index = Number(testid?.split(ROW)[1] ?? -1);
  const step = { ArrowUp: -1, ArrowDown: 1 }[event.nativeEvent.key];
  const body = event.currentTarget as unknown as HTMLElement;
  // Other keys have no step and find nothing. Nor is there a row before row 0, so ArrowUp there
  // keeps its usual effect and does not lead back to the field.
  const next = step && body.querySelector<HTMLElement>(`[data-testid="${ROW}${index + step}"]`);
  if (!next) return;
  // Keeps the browser from also scrolling or moving the caret.
  event.preventDefault();
  next.focus();
}
// Keys are heard on their way down: text fields keep them to themselves.
const keys = Platform.OS === 'web' && { onKeyDownCapture: onKey };

const fixed = StyleSheet.create({
  list: { flex: 1 },
  rows: { paddingTop: 4, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  logo: { width: 36, height: 36, marginRight: 12, borderRadius: 2 },
  texts: { flex: 1, marginRight: 12 },
});

/**
 * The band's `zIndex` lets its shadow fall on the rows, which come later and would otherwise cover
 * it.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  band: { zIndex: 1, padding: 16, backgroundColor: background.white, boxShadow: '0px 4px 6px rgba(0, 0, 0, 0.06)' },
  // Some flags are white at the edge.
  flag: {
    width: 28,
    height: 18,
    marginRight: 12,
    borderRadius: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: background.selected,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 12 },
  text: { marginVertical: 0, fontSize: FontManager.textSmall, color: typography.textPrimary },
  subtitle: { marginTop: 2, color: typography.textBody },
}));
