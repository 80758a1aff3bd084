import { Refusal } from '../reply.ts';

/** The people who have an account at each of the sign-in providers. The first already signs in with Google. */
export const socialPeople = [
  { name: 'Nicha Promdee', email: 'nicha@example.com' },
  { name: 'Krit Thongchai', email: 'krit@example.com' },
  { name: 'Somchai Jaidee', email: 'demo@example.com' },
];

/** The tokens and codes that the providers' pages gave, each good once. */
export class SocialAccounts {
  private readonly given = new Map<string, string>();

  give(channel: string, email: string): string {
    const token = crypto.randomUUID();
    this.given.set(`${channel}:${token}`, email);
    return token;
  }

  /** The e-mail address of the account that a token is of. */
  take(channel: string, token: string): string {
    const key = `${channel}:${token}`;
    const email = this.given.get(key);
    if (!email) throw new Refusal('SOCIAL', 'The provider does not know this token');
    this.given.delete(key);
    return email;
  }
}
