import { APIManager } from '@/core/network/APIManager';
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { requiredList, requiredRecord } from '@/core/network/required';
import { GetPassengerTitleAPIRequest, GetPassengerTypeAPIRequest } from '../api/listRequests';
import type { MileageProgram } from '../models/MileageProgram';
import { PassengerTitle } from '../models/PassengerTitle';
import { PassengerTypeEnum } from '../models/PassengerTypeEnum';
import { MileageManager } from './MileageManager';

/** A kind of traveller, by the id that the flight service gives it. */
export class PassengerType {
  readonly id: string;
  readonly type: PassengerTypeEnum | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.type = enumMember(PassengerTypeEnum, fields.text('type').toUpperCase());
  }
}

/** What the traveller forms choose from. Its own lists stay for the run, whatever the language. */
class Passengers {
  initialized = false;
  readonly passengerTypesDictinary = new Map<PassengerTypeEnum, PassengerType>();
  /** The forms of address that each kind of traveller has. */
  passengerTitles: Readonly<Record<PassengerTypeEnum, readonly PassengerTitle[]>> = {
    adult: [],
    child: [],
    infant: [],
  };

  /** Fails for a kind that the service did not name. Its list is asked for again then. */
  typeOf(kind: PassengerTypeEnum): PassengerType {
    const type = this.passengerTypesDictinary.get(kind);
    if (type) return type;
    this.initialized = false;
    throw new Error(`The flight service takes no ${kind}`);
  }

  get mileagePrograms(): readonly MileageProgram[] {
    return MileageManager.mileage;
  }

  /** Once for the run. Fails as the first failed request does, and changes nothing then. */
  async init(): Promise<void> {
    if (this.initialized) return;
    const [types, titles] = await Promise.all([
      this.fetchPassengerTypes(),
      this.fetchPassengerTitles(),
      MileageManager.init(),
    ]);
    for (const type of types) if (type.type) this.passengerTypesDictinary.set(type.type, type);
    this.passengerTitles = titles;
    this.initialized = true;
  }
  private async fetchPassengerTypes() {
    const reply = await APIManager.fetch(new GetPassengerTypeAPIRequest());
    return requiredList(reply, 'data_list').map((entry) => new PassengerType(entry));
  }
  private async fetchPassengerTitles() {
    const titles = new Fields(
      requiredRecord(await APIManager.fetch(new GetPassengerTitleAPIRequest()), 'data', 'adult'),
    );
    const of = (type: PassengerTypeEnum) => titles.list(type).map((entry) => new PassengerTitle(entry));
    return { adult: of('adult'), child: of('child'), infant: of('infant') };
  }
}

export const PassengerManager = new Passengers();
