import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { FlightRetrieveBookingAPIRequest } from '../api/reservationRequests';
import { FlightBooking } from '../models/retrieve/FlightBooking';
import { AirlineManager } from './AirlineManager';
import { AirportManager } from './AirportManager';

export const FlightBookingManager = {
  /** Finds a booking by its number and a surname, or by its id; what is not known is empty. Fails as the request does. */
  async fetch(flightBookingKey: string, passengerLastname: string, id?: string): Promise<FlightBooking> {
    const request = new FlightRetrieveBookingAPIRequest(flightBookingKey, passengerLastname, id);
    const reply = new Fields((await APIManager.fetch(request)).data);
    if (!reply.text('data.key')) throw new Error('The flight service gave no booking');
    AirportManager.initFromDataMapping(reply.value('data_mapping'));
    AirlineManager.initFromDataMapping(reply.value('data_mapping'));
    return new FlightBooking(reply.value('data'));
  },
};
