import { Fields } from '@/core/network/Fields';
import { Airline } from '../models/trip/Airline';
import { CodeTable } from './CodeTable';

/** The airlines that flight replies have described. Flight records hold only codes and look them up here when read. */
class Airlines {
  private readonly table = new CodeTable<Airline>();

  get airlines(): readonly Airline[] {
    return this.table.list;
  }
  setAirlines(airlines?: readonly Airline[]): void {
    this.table.replace(airlines);
  }
  addAirlines(airlines: readonly Airline[]): void {
    this.table.add(airlines);
  }
  initFromDataMapping(dataMapping?: unknown): void {
    this.addAirlines(new Fields(dataMapping).list('airlines').map((entry) => new Airline(entry)));
  }
  /** A code that no reply has described gives an airline of that name. */
  getAirlineByCode(code: string): Airline {
    return this.table.get(code) ?? new Airline({ code, name: code });
  }
}

export const AirlineManager = new Airlines();
