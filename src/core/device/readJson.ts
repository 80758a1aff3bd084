/** What a text kept on the phone says. Nothing when it is no JSON: nobody could mend it. */
export function readJson(text = ''): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
