/*
 * Reads the bed and extra choices of an offer's rate and lays them out for each room. Every bed
 * entry yields two groups, a preference and its extra beds, and every extra entry yields one.
 * These groups serve as templates: each room gets its own clones, because choosing changes a group
 * in place.
 */
import { Fields } from '@/core/network/Fields';
import { labelValues } from './ItemExtraItems';
import { SelectExtraItems } from './SelectExtraItems';

/**
 * No item has this place, so a single choice starts with nothing selected.
 */
const NONE_CHOSEN = -1;
const ROOM = 'hotel.room.room';
const OF_BEDS = { prefixKey: `${ROOM}.preferences`, collectType: 'BedsType' };

const bedRoom = (key: string, entry: unknown) => ({
  key,
  values: labelValues(new Fields(entry), ['roomIndex', 'bedRoomType', 'bedRoomName']),
});

/**
 * Starts at place 0, so the first bed layout is chosen from the outset.
 */
const bedPreference = (entry: unknown) =>
  new SelectExtraItems(entry, {
    ...OF_BEDS,
    headerType: 'roomPreferences',
    typeSelected: 'single',
    itemsField: 'detail',
    keyField: 'bedType',
    valueFields: ['bedType', 'numberOfBeds'],
    translateKey: bedRoom('hotel.room.room.preferences.room.type', entry),
  });

/**
 * Reads the same entry as bedPreference but another list in it, and lets several items be chosen
 * at once.
 */
const extraBeds = (entry: unknown) =>
  new SelectExtraItems(entry, {
    ...OF_BEDS,
    headerType: 'addon',
    typeSelected: 'multiple',
    itemsField: 'extraBeds',
    keyField: 'key',
    valueFields: ['text', 'type'],
    translateKey: bedRoom('hotel.room.room.addon.room.type', entry),
  });

/**
 * The entry's type names both the heading and the group icon: "MEAL" gives the heading key
 * "hotel.room.room.addon.type.meal".
 */
function extra(entry: unknown): SelectExtraItems {
  const fields = new Fields(entry);
  const collectType = fields.text('type');
  return new SelectExtraItems(
    entry,
    {
      prefixKey: `${ROOM}.addon`,
      collectType,
      headerType: 'addon',
      typeSelected: fields.flag('isMultiple') ? 'multiple' : 'single',
      itemsField: 'items',
      keyField: 'key',
      valueFields: ['type', 'key'],
      translateKey: { key: `${ROOM}.addon.type.${collectType}`.toLowerCase(), values: {} },
    },
    NONE_CHOSEN,
  );
}

/**
 * Groups are kept even when their lists are empty, so the number of groups alone does not tell
 * whether there is a choice.
 */
const hasItems = (groups: readonly SelectExtraItems[]) => groups.some(({ listItem }) => listItem.length > 0);

/** The beds and extras of an offer's rate: a list of groups for each room, since each chooses for itself. */
export function SelectExtra(offer: unknown) {
  const rate = new Fields(offer).record('ratePlan');
  const beds = rate.list('itemsBedsOption');
  const preferences = beds.map(bedPreference);
  const addons = [...beds.map(extraBeds), ...rate.list('itemsExtra').map(extra)];
  const rooms = rate.value('rooms');
  // With rooms at 2 there are two lists of clones, and with 0 there is none. A count that is
  // missing, fractional or text gives one list.
  const forEachRoom = (groups: readonly SelectExtraItems[]) =>
    Array.from({ length: Number.isInteger(rooms) ? Number(rooms) : 1 }, () => groups.map((group) => group.clone()));
  return {
    itemsBedsOption: forEachRoom(preferences),
    itemsAddonOption: forEachRoom(addons),
    isItemsBedsOption: hasItems(preferences),
    isItemsAddonOption: hasItems(addons),
  };
}
