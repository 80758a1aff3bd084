/** The time (ms) that an iPhone's picker takes to leave. It tells nobody when it has gone. */
const LEAVING = 600;

/** A picker's answer, once it has left: on an iPhone a sheet that closes beneath it would stay, unseen, and take every touch. */
export async function oncePickerLeft<T>(answer: Promise<T>): Promise<T> {
  try {
    return await answer;
  } finally {
    if (process.env.EXPO_OS === 'ios') await new Promise((gone) => setTimeout(gone, LEAVING));
  }
}
