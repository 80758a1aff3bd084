/** The member's points, for the achievements. */
export class KudoraStore {}
