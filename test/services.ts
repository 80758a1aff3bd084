import { afterAll } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { ServiceURLs, serviceAddresses } from '@/core/network/ServiceURLs';
import { settings } from '@/core/settings';
import { startSandbox } from '../sandbox/server.ts';

/** Starts a sandbox for this test file and points every service address of the app at it. */
export async function startServices() {
  const sandbox = await startSandbox();
  afterAll(() => sandbox.stop());
  const hosts = Object.fromEntries(Object.keys(settings.hosts).map((host) => [host, sandbox.url]));
  Object.assign(ServiceURLs, serviceAddresses(hosts as typeof settings.hosts));
  APIManager.init();
  return sandbox;
}
