const LONGEST = 120; // a file system takes 255 bytes

function hash(text: string): string {
  let sum = 0;
  for (let n = 0; n < text.length; n++) sum = (Math.imul(sum, 31) + text.charCodeAt(n)) | 0;
  return (sum >>> 0).toString(36);
}

/** The name of a picture's copy: its letters and digits, and a hash of the whole, for "1-11.jpg" is not "11-1.jpg". */
export const fileNameOf = (address: string) =>
  `${address.replace(/[^A-Za-z0-9]/g, '').slice(-LONGEST)}_${hash(address)}`;
