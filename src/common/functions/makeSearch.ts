/** A search in a list, wherever the text occurs and in whatever case. It reads the records' texts once, not at every key. */
export function makeSearch<T>(items: readonly T[], textsOf: (item: T) => readonly (string | undefined)[]) {
  const texts = items.map((item) => textsOf(item).join('\n').toLowerCase());
  return (search: string): readonly T[] => {
    const wanted = search.toLowerCase();
    return wanted ? items.filter((_, index) => texts[index]?.includes(wanted)) : items;
  };
}
