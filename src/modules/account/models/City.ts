import { Place } from './Place';

/** A province of Thailand, or a state. */
export class City extends Place {}
