/** The searchable list behind the picker of the same name. */
export class SelectNationalityStore {}
