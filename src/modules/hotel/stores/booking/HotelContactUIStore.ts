import { BaseContact } from './BaseContact';

/** The person who books a stay and is told about it. */
export class HotelContactUIStore extends BaseContact {}
