import { ConfigurationManager } from '@/core/config/ConfigurationManager';

/** A switch for developers: the tabs of a kind list their passengers although nobody is offered it. */
export const allowMock: boolean = false;

/** Lists every kind, mixes samples into the offers, and takes every write for granted. */
export const isTestMode = (): boolean => ConfigurationManager.get('addon.ui.test.mode') === '1';
