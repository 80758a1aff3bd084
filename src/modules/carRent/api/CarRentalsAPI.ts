import { CAR_RENTELS_KEY_API } from '@/core/constants';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';

/** Base of the car-rental service's calls. */
export abstract class CarRentalsAPI extends PlainAPIRequest {
  makeHeader() {
    return { 'x-api-key': CAR_RENTELS_KEY_API };
  }
}
