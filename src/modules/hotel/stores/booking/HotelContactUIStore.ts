import { BaseContact } from './BaseContact';

/** Who books a stay and is told about it. */
export class HotelContactUIStore extends BaseContact {}
