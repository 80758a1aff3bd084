const MIDNIGHT = /T00:00(?::00(?:\.0+)?)?(?:Z|[+-]\d\d(?::?\d\d)?)?$/;

/** A calendar day as "1990-05-12". Services also write its midnight, which is the day before west of that place. */
export const plainDay = <Text extends string | undefined>(text: Text): Text => text?.replace(MIDNIGHT, '') as Text;
