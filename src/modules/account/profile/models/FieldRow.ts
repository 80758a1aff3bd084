import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';

/** A line of a card: a label, and a value out of a record. */
export interface FieldRow<Source> {
  /** The menu switch that shows it. */
  readonly configKey: string;
  readonly titleKey: string;
  /** The value as it is shown; a dash stands for an empty one. */
  readonly text: (source: Source) => string | undefined;
}

export const isVisible = (configKey: string): boolean => AppMenuConfigManager.get(configKey).visible;
