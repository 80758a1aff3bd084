import { fieldAt } from '@/common/functions/fieldAt';
import type { AppNationality } from '@/core/lookups/AppNationalityManager';
import type { ProfileNationality } from '../models/ProfileNationality';
import type { Target } from './routes';

/** Writes a nationality into a form. A passport keeps an English name beside it, which was that of the one before. */
export function chooseNationality({ id, code, name }: AppNationality, { store, valueName }: Partial<Target>): void {
  const field = fieldAt<ProfileNationality>(store, valueName);
  const held = field.read();
  field.change({ ...(held?.nameEn && held.id !== id && { nameEn: '' }), id, code, name });
}
