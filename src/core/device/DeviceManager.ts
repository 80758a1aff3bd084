import { device } from '@/platform/device/device';
import { uuid } from '@/platform/device/uuid';
import { tell } from '@/platform/screen/alert';
import { secure } from '@/platform/storage/secure';
import { APP_BUILD_NUMBER, APP_VERSION } from '../constants';

/** The ids that the services know this phone by. */
class DeviceIdentity {
  device_ref = '';
  device_id = '';
  readonly KEY_DEVICE_REF = 'device_ref';
  readonly KEY_DEVICE_ID = 'device_id';
  private loading?: Promise<void>;

  constructor() {
    void this.loadPreDefinedData();
  }

  /** Loads the ids from the secure store, making them at the first start. A failure is shown and absorbed. */
  loadPreDefinedData(): Promise<void> {
    const load = () => Promise.all([this.initRef(), this.initId()]);
    // A store that opens slowly is open at the second try. A guest's bookings are found by the reference alone.
    this.loading ??= load()
      .catch(load)
      .then(
        () => {},
        (error) => tell(error instanceof Error ? error.message : String(error)),
      )
      .finally(() => {
        this.loading = undefined;
      });
    return this.loading;
  }

  get deviceRef(): string {
    return this.device_ref;
  }
  getDeviceId(): string {
    return this.device_id;
  }
  getPlatform(): string {
    return device.platform;
  }
  getModelName(): string | undefined {
    return device.model();
  }
  getDeviceName(): string | undefined {
    return device.name();
  }
  getSystemVersion(): string | undefined {
    return device.system();
  }
  getAppVersion(): string {
    return APP_VERSION;
  }
  getAppBuildNumber(): string {
    return APP_BUILD_NUMBER;
  }

  setItem(key: string, value: string): Promise<void> {
    return secure.set(key, value, true);
  }
  async getItem(key: string): Promise<string> {
    return (await secure.get(key)) ?? '';
  }

  private async initRef(): Promise<void> {
    const kept = await this.getItem(this.KEY_DEVICE_REF);
    if (!kept) await this.setItem(this.KEY_DEVICE_REF, `${uuid()}.${uuid()}`);
    this.device_ref = kept || (await this.getItem(this.KEY_DEVICE_REF));
  }

  private async initId(): Promise<void> {
    const kept = await this.getItem(this.KEY_DEVICE_ID);
    const id = kept || (await device.id());
    if (id === undefined) return;
    if (!kept) await this.setItem(this.KEY_DEVICE_ID, id);
    this.device_id = id;
  }
}

export const DeviceManager = new DeviceIdentity();
