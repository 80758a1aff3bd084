/** Texts as they are saved. */
class Texts {
  removeSpace(text = ''): string {
    return text.trim();
  }
}

export const TextUtil = new Texts();
