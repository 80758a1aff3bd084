/** Records by their code. The list holds the newest table, while every code that was ever described stays findable. */
export class CodeTable<T extends { readonly code: string }> {
  list: readonly T[] = [];
  private readonly byCode = new Map<string, T>();

  replace(records: readonly T[] = []): void {
    this.list = records;
    this.write(records);
  }
  /** Afterwards the list holds every record of the run. */
  add(records: readonly T[]): void {
    this.write(records);
    this.list = [...this.byCode.values()];
  }
  get(code: string): T | undefined {
    return this.byCode.get(code);
  }

  private write(records: readonly T[]): void {
    for (const record of records) this.byCode.set(record.code, record);
  }
}
