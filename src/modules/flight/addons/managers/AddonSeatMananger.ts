import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { GetAncillarySeatRequest } from '../api/GetAncillarySeatRequest';
import { AncillarySeat } from '../models/AncillarySeat';

export const AddonSeatMananger = {
  /** The seat maps of a reservation's flights. Fails as the request does. */
  async fetch(reservationId: string): Promise<readonly AncillarySeat[]> {
    const reply = await APIManager.fetch(new GetAncillarySeatRequest(reservationId));
    return new Fields(reply.data).list('data').map((entry) => new AncillarySeat(entry));
  },
};
