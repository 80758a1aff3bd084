/*
 * Turns flight types into segments of a control bar, each with its label and a disabled flag from
 * the app menu configuration.
 */
import { SegmentControlBar } from '@/common/components/UI/SegmentControlBar';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { FlightUtil } from '../../models/FlightUtil';
import type { FlightTypeEnum } from '../../models/search/FlightTypeEnum';

type Props = {
  data: readonly FlightTypeEnum[];
  selectedType: FlightTypeEnum | undefined;
  onPress: (type: FlightTypeEnum) => void;
};

/** One way, return. A type may be shown and not be on offer. */
export function TypeSearchSelectView({ data, selectedType, onPress }: Props) {
  // The type travels along in each item, so onSelect can read it from the item without going by
  // position.
  const items = data.map((type) => ({
    type,
    label: FlightUtil.getFlightTypeText(type),
    disabled: AppMenuConfigManager.get(`flight.type.${type}`).disable,
  }));
  // With no type selected, or one that is not in data, findIndex gives -1 and no segment matches.
  return (
    <SegmentControlBar
      data={items}
      selectedIndex={items.findIndex(({ type }) => type === selectedType)}
      onSelect={({ type }) => onPress(type)}
    />
  );
}
