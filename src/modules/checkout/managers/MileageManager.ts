import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { requiredList } from '@/core/network/required';
import { session } from '@/core/session';
import { GetMileageAPIRequest } from '../api/listRequests';
import { MileageProgram } from '../models/MileageProgram';

/** The frequent-flyer programmes that the flight service accepts. */
class Mileages {
  initialized = false;
  mileage: readonly MileageProgram[] = [];
  /** The language that `init` loaded the list in. */
  locale = '';

  /** Once for each language. Fails as the request does. */
  async init(): Promise<void> {
    const { locale } = session; // it may change before the answer comes
    if (this.initialized && this.locale === locale) return;
    await this.fetchMileagePrograms();
    this.initialized = true;
    this.locale = locale;
  }

  /** Asks every time. A failure is answered with an empty list, and the held one stays. */
  getMileage(): Promise<readonly MileageProgram[]> {
    return this.fetchMileagePrograms().catch(() => []);
  }

  private async fetchMileagePrograms(): Promise<readonly MileageProgram[]> {
    const reply = await APIManager.fetch(new GetMileageAPIRequest());
    // A service without programmes may leave the list out; one that had some is in trouble.
    const programmes = this.mileage.length > 0 ? requiredList(reply, 'data') : new Fields(reply.data).list('data');
    this.mileage = programmes.map((entry) => new MileageProgram(entry));
    return this.mileage;
  }
}

export const MileageManager = new Mileages();
