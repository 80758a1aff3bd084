/** Ids are texts in the app; the flight service wants its numbers back as numbers. No id is sent as null. */
export const serviceId = (id: string | undefined): string | number | null =>
  id ? (/^\d{1,15}$/.test(id) ? Number(id) : id) : null;
