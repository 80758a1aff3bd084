import { APIManager } from '@/core/network/APIManager';
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { requiredList, requiredRecord } from '@/core/network/required';
import { GetMileageAPIRequest, GetPassengerTitleAPIRequest, GetPassengerTypeAPIRequest } from '../api/listRequests';
import { MileageProgram } from '../models/MileageProgram';
import { PassengerTitle } from '../models/PassengerTitle';
import { PassengerTypeEnum } from '../models/PassengerTypeEnum';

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

/** What the traveller forms choose from. The lists stay for the run, whatever the language. */
class Passengers {
  initialized = false;
  readonly passengerTypesDictinary = new Map<PassengerTypeEnum, PassengerType>();
  /** The forms of address that each kind of traveller has. */
  passengerTitles: Readonly<Record<PassengerTypeEnum, readonly PassengerTitle[]>> = {
    adult: [],
    child: [],
    infant: [],
  };
  mileagePrograms: readonly MileageProgram[] = [];

  /** Once for the run. Fails as the first failed request does, and changes nothing then. */
  async init(): Promise<void> {
    if (this.initialized) return;
    const [types, titles, programs] = await Promise.all([
      APIManager.fetch(new GetPassengerTypeAPIRequest()).then((reply) => requiredList(reply, 'data_list')),
      APIManager.fetch(new GetPassengerTitleAPIRequest()).then((reply) => requiredRecord(reply, 'data', 'adult')),
      APIManager.fetch(new GetMileageAPIRequest()).then((reply) => requiredList(reply, 'data')),
    ]);
    const titlesOf = (type: PassengerTypeEnum) =>
      new Fields(titles).list(type).map((entry) => new PassengerTitle(entry));

    for (const type of types.map((entry) => new PassengerType(entry)))
      if (type.type) this.passengerTypesDictinary.set(type.type, type);
    this.passengerTitles = { adult: titlesOf('adult'), child: titlesOf('child'), infant: titlesOf('infant') };
    this.mileagePrograms = programs.map((entry) => new MileageProgram(entry));
    this.initialized = true;
  }
}

export const PassengerManager = new Passengers();
