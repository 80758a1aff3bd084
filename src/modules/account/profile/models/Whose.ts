/** The person whom a screen is about: the member, or the selected one of the family. Menu switches begin with it. */
export type Whose = 'profile' | 'family';
