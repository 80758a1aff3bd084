import { APIManager } from '@/core/network/APIManager';
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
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
    const requests = [
      new GetPassengerTypeAPIRequest(),
      new GetPassengerTitleAPIRequest(),
      new GetMileageAPIRequest(),
    ] as const;
    const replies = await Promise.all(requests.map((request) => APIManager.fetch(request)));
    const [types, titles, programs] = replies.map(({ data }) => new Fields(data)) as [Fields, Fields, Fields];
    const titlesOf = (type: PassengerTypeEnum) => titles.list(`data.${type}`).map((entry) => new PassengerTitle(entry));

    for (const type of types.list('data_list').map((entry) => new PassengerType(entry)))
      if (type.type) this.passengerTypesDictinary.set(type.type, type);
    this.passengerTitles = { adult: titlesOf('adult'), child: titlesOf('child'), infant: titlesOf('infant') };
    this.mileagePrograms = programs.list('data').map((entry) => new MileageProgram(entry));
    this.initialized = true;
  }
}

export const PassengerManager = new Passengers();
