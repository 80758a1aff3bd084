import { APIManager } from '@/core/network/APIManager';
import { requiredList } from '@/core/network/required';
import { GetAncillarySeatRequest } from '../api/GetAncillarySeatRequest';
import { AncillarySeat } from '../models/AncillarySeat';

export const AddonSeatMananger = {
  /** The seat maps of a reservation's flights. Fails as the request does. */
  async fetch(reservationId: string): Promise<readonly AncillarySeat[]> {
    const reply = await APIManager.fetch(new GetAncillarySeatRequest(reservationId));
    return requiredList(reply, 'data').map((entry) => new AncillarySeat(entry));
  },
};
