type Package = { readonly packageId: string; readonly operationDates?: readonly unknown[] };
type Period = { readonly from: string; readonly to: string };
type OperationDateBody = Period & {
  readonly activityId?: string;
  readonly packageId: string;
  readonly packageName?: string;
};

/** What the calendar needs to show the days on which an activity takes place, and to hand them to the booking. */
export interface OperationDateSource {
  readonly detailStore: {
    readonly activitiesId?: string;
    readonly packageId?: string;
    readonly packageName?: string;
    readonly detailData?: { readonly packages?: readonly Package[]; readonly operationFetchDates?: readonly Period[] };
    setDetailData(packageId: string, operationDates: readonly unknown[]): void;
  };
  /** Never fails: `data` is empty then, and `isUnanswered` tells that the service could not be reached. */
  getDetailOperationDate(
    body: OperationDateBody,
  ): Promise<{ readonly data?: unknown; readonly isUnanswered?: boolean }>;
}
