// Takes the addresses of the app and of the empty one, and the names of the measures to take: all, without a name.
import { benchFlights } from './flights.mjs';
import { benchHeap } from './heap.mjs';
import { benchHotels } from './hotels.mjs';
import { benchScripts } from './scripts.mjs';
import { benchSeats } from './seats.mjs';
import { benchStart } from './start.mjs';

const [url, emptyUrl, ...named] = process.argv.slice(2);
const measures = {
  start: () => benchStart(url, emptyUrl, 7),
  scripts: () => benchScripts(url),
  flights: () => benchFlights(url, 3),
  hotels: () => benchHotels(url, 3),
  seats: () => benchSeats(url),
  heap: () => benchHeap(url),
};

for (const name of named.length > 0 ? named : Object.keys(measures)) {
  try {
    await measures[name]();
  } catch (error) {
    console.error(`\nThe measure "${name}" failed: ${error.message}`);
    process.exitCode = 1;
  }
}
