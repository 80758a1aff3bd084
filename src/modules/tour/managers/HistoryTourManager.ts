/*
 * Keeps the recently chosen places in a `RecentList`, through one shared instance, and treats the
 * title as a place's identity.
 */
import { HISTORY_SERACH_TOUR } from '@/core/constants';
import { RecentList } from '@/core/device/RecentList';
import { readPlace, type TourPlace } from '../models/search/TourPlace';

/** The five places that were chosen last, newest first. */
export class HistoryTourManager {
  static readonly default = new HistoryTourManager();

  private readonly places = new RecentList(HISTORY_SERACH_TOUR, readPlace, 5);

  getHistoryTour() {
    return this.places.get();
  }
  /**
   * A known place with an equal title counts as the same one, even where its other fields differ.
   */
  setHistoryTour(place: TourPlace) {
    return this.places.add(place, (known) => known.title === place.title);
  }
  removeByTitle(title: string) {
    return this.places.remove((place) => place.title === title);
  }
  removeHistoryTour() {
    return this.places.clear();
  }
}
