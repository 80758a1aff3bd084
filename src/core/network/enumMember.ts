/** The member that a service's text names; a text of no member gives none. */
export const enumMember = <T>(members: Readonly<Record<string, T>>, name: string): T | undefined =>
  Object.hasOwn(members, name) ? members[name] : undefined;
