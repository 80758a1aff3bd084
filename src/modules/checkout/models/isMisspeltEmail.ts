import { ConfigurationManager } from '@/core/config/ConfigurationManager';

/** Its domain is one that people often misspell others into. */
export function isMisspeltEmail(email: string): boolean {
  const domains = (ConfigurationManager.get('email.domain.misspelling.list') ?? '').split(',').filter(Boolean);
  const at = email.indexOf('@');
  const domain = at < 0 ? '' : email.slice(at).toLowerCase();
  return domains.some((entry) => domain.includes(entry));
}
