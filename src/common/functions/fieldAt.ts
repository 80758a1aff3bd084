import { runInAction } from 'mobx';

type Holder = Record<string, unknown>;

/** The field of a form's store that a picker was opened for. Dots lead into its records: "currentAddress.country". */
export function fieldAt<Value>(store: object = {}, path = '') {
  const steps = path.split('.');
  const name = steps.pop() ?? '';
  const read = () =>
    steps.reduce<Holder | undefined>((record, step) => record?.[step] as Holder | undefined, store as Holder)?.[name] as
      | Value
      | undefined;

  /** Makes the records that are missing on the way. */
  const write = (value: Value) =>
    runInAction(() => {
      if (!name) return;
      const holder = steps.reduce((record, step) => {
        record[step] ??= {};
        return record[step] as Holder; // read again: a store keeps its own observable copy
      }, store as Holder);
      holder[name] = value;
    });

  /** Changes some fields of the record that is there, and leaves its others. */
  const change = (fields: Partial<Value>) =>
    runInAction(() => {
      if (!read()) write({} as Value);
      Object.assign(read() ?? {}, fields);
    });
  return { read, write, change };
}
