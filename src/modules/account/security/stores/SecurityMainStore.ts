import type { RootStore } from '@/app/RootStore';

/** What an authenticator app is set up with. */
interface AuthenticatorSecret {
  /** The address of a picture. */
  readonly qrCode: string;
  readonly secretCode: string;
}

/** Two-factor sign-in. */
export class SecurityMainStore {
  constructor(readonly rootStore: RootStore) {}

  /** No service issues secrets, and one made on the phone would protect nothing. */
  async generateSecretCode(): Promise<AuthenticatorSecret | undefined> {
    return undefined;
  }

  /** Without a secret no code is right. */
  async verifySecretCode(): Promise<boolean> {
    return false;
  }
}
