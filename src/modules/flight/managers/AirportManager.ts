import { Fields } from '@/core/network/Fields';
import { AirportInfo } from '../models/search/AirportInfo';
import { CodeTable } from './CodeTable';

/** The airports that flight replies have described. Flight records hold only codes and look them up here when read. */
class Airports {
  private readonly table = new CodeTable<AirportInfo>();

  get airports(): readonly AirportInfo[] {
    return this.table.list;
  }
  setAirports(airports?: readonly AirportInfo[]): void {
    this.table.replace(airports);
  }
  addAirports(airports: readonly AirportInfo[]): void {
    this.table.add(airports);
  }
  initFromDataMapping(dataMapping?: unknown): void {
    this.addAirports(new Fields(dataMapping).list('airports').map((entry) => new AirportInfo(entry)));
  }
  /** A code that no reply has described gives an airport and a city of that name. */
  getAirportByCode(code: string): AirportInfo {
    const name = { en: code };
    return this.table.get(code) ?? new AirportInfo({ code, name, city: { code, name } });
  }
}

export const AirportManager = new Airports();
