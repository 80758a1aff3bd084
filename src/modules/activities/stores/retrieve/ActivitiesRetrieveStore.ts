import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Questions } from '@/core/state/Questions';
import { ActivitiesQuery } from '../../api/ActivitiesQuery';
import { ActivityBooking } from '../../models/booking/ActivityBooking';

/** The booking that one booking view shows. */
export class ActivitiesRetrieveStore {
  data?: ActivityBooking;
  isLoading: boolean;
  /** The last load failed without the service's own word on the booking. */
  isUnanswered = false;
  private readonly questions = new Questions();

  /** `existedData` is the service's record, where the caller has it already. */
  constructor(
    private readonly query: { readonly bookingId?: string; readonly holderLastName?: string },
    existedData?: unknown,
  ) {
    this.data = existedData instanceof ActivityBooking ? existedData : ActivityBooking.from(existedData);
    this.isLoading = !this.data;
    makeAutoObservable<this, 'query' | 'questions'>(this, { query: false, questions: false, data: observableRef });
  }

  /** After a failure the booking stays as it was known. An unseen question keeps nobody from paying. */
  async refetch({ isUnseen = false } = {}): Promise<void> {
    const counts = this.questions.ask();
    if (!isUnseen) this.isLoading = true;
    const { data, isUnanswered = false } = await ActivitiesQuery().retrieve(this.query);
    if (!counts()) return;
    runInAction(() => {
      this.isLoading = false;
      this.isUnanswered = isUnanswered;
      // A new record also when nothing is new: the clock may have changed where it stands.
      this.data = ActivityBooking.from(data) ?? (this.data && Object.assign(new ActivityBooking(), this.data));
    });
  }
}
