/*
 * Reads an aircraft's name out of an untyped reply.
 */
import { Fields } from '@/core/network/Fields';

export class AircraftModel {
  readonly name: string;

  constructor(reply?: unknown) {
    this.name = new Fields(reply).text('name');
  }
}
