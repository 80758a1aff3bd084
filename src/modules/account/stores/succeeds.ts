/** Whether a change was made. Whatever goes wrong on the way is a "no". */
export async function succeeds(change: () => Promise<boolean>): Promise<boolean> {
  try {
    return await change();
  } catch {
    return false;
  }
}
