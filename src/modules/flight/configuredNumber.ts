import { ConfigurationManager } from '@/core/config/ConfigurationManager';

/** A whole number of the remote configuration. 0 counts as not set. */
export const configuredNumber = (key: string, otherwise: number): number =>
  Number.parseInt(ConfigurationManager.get(key) ?? '', 10) || otherwise;
