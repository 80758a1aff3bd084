/** Whom a screen is about: the member, or the selected one of the family. Their menu switches begin with this word. */
export type Whose = 'profile' | 'family';
