/** Only the first letter is a capital: "Adult" of "ADULT". */
export const capitalized = (text = ''): string => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
