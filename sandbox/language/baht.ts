/** An amount as mails and papers write it. */
export const baht = (amount: number): string => `${amount.toLocaleString('en')} THB`;
