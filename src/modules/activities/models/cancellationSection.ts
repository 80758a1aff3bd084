import { t } from '@/core/locale/Translations';
import { localeConditions } from '../locale/discovery';
import type { DetailSection } from './ActivityPackage';
import { CancellationType } from './CancellationPolicy';

function kindOf(type: string | undefined): readonly [key: string, line: string] {
  if (type === CancellationType.Free) return ['free cancellation', localeConditions.freeCancellationDes];
  if (type === CancellationType.Conditional) return ['cancellation condition', localeConditions.cancelCondition];
  return ['non refunable', localeConditions.nonRefunable];
}

/** A policy as the first section of a package's details. `cancelBefore` is the line that tells its deadline. */
export function cancellationSection(type: string | undefined, cancelBefore?: string): DetailSection {
  const [key, line] = kindOf(type);
  return { key, title: localeConditions.title, content: [t(line)], cancelBefore };
}
