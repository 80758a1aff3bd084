/**
 * Builds the app's colours in two layers: a flat palette of raw values, and role groups that
 * `makeColors` fills from it. Both themes come from that one function, so they have the same shape
 * and `Colors` can be inferred from it. `ColorManager` then puts the palette entries and the
 * themes side by side in one object.
 */
const main1 = '#2F97FF';
const main2 = '#2F77FF';
const main3 = '#1A34A3';

/**
 * These names are spread into `ColorManager` ahead of `defaultTheme`, `darkTheme` and `init`, so
 * an entry with one of those names would be overwritten there. In `mainGradient`, colours and
 * locations pair up by position: `main2` at 0, `main1` at 0.55. Add or remove them together.
 */
const palette = {
  primaryColor: main1,
  secondaryColor: main2,
  thirdColor: main3,
  main1,
  main2,
  main3,
  neutral1: '#95A8B8',
  neutral2: '#ACBCC8',
  neutral3: '#F0F2F5',
  neutral4: '#F2F4F8',
  neutral5: '#F6F9FC',
  neutral6: '#949DA4',
  neutral7: '#DCE3E8',
  neutral8: '#D9D9D9',
  white: '#FFFFFF',
  black: '#2E2E2E',
  complete: '#47C75C',
  caution: '#F8D628',
  error: '#FF604A',
  transparent: 'transparent',
  skeleton: { backgroundColor: '#ededed', foregroundColor: '#d1d1d1' },
  tier: { member: main1, silver: '#9EBACE', gold: '#D8A84C', platinum: '#093155' },
  mainGradient: { colors: [main2, main1] as const, locations: [0, 0.55] as const },
};

/**
 * Only `button.primaryNormal` depends on the argument; the other roles read the palette directly
 * and are equal in both themes. A role that should differ by theme needs a parameter of its own.
 */
const makeColors = (primaryNormal: string) => ({
  primary: palette.main1,
  card: palette.white,
  text: palette.black,
  border: palette.neutral7,
  notification: palette.error,
  button: {
    primaryNormal,
    primaryPressed: palette.main2,
    disable: palette.neutral4,
    disableTextLink: palette.neutral2,
    white: palette.white,
  },
  typography: {
    textWhite: palette.white,
    textPrimary: palette.black,
    textBody: palette.neutral6,
    textPlaceholder: palette.neutral2,
    textComplete: palette.complete,
    textPending: palette.caution,
    textError: palette.error,
    textTextLink: palette.main1,
    textButton: palette.main1,
    textDisable: palette.neutral2,
  },
  icon: {
    strokeWhite: palette.white,
    fillPrimary: palette.main1,
    strokeEmpty: palette.neutral2,
    fillEmpty: palette.neutral2,
    complete: palette.complete,
    pending: palette.caution,
    error: palette.error,
    disable: palette.neutral2,
    secondary: palette.neutral8,
    black: palette.black,
  },
  background: {
    white: palette.white,
    disabled: palette.neutral4,
    selected: palette.neutral7,
    overlay: 'rgba(0, 0, 0, 0.5)',
    toggleSelected: palette.complete,
    whiteOverlay: palette.neutral5,
  },
  dividers: {
    defaultBoarder: palette.neutral2,
    activeInputBoarder: palette.main1,
    complete: palette.complete,
    pending: palette.caution,
    errorState: palette.error,
    disableInputBoarder: palette.neutral2,
  },
  tier: { ...palette.tier },
});

/** The colours of a theme, grouped by role. */
export type Colors = ReturnType<typeof makeColors>;
export type Theme = { readonly colors: Colors };

/**
 * Made once when the module loads. `themedStyles` caches its sheets by the identity of `colors`,
 * so a copy of this object would get new sheets even with equal values.
 */
const defaultTheme: Theme = { colors: makeColors(main1) };
/**
 * Differs from the default in the normal button colour alone, `#1A34A3` instead of `#2F97FF`; its
 * cards are still white.
 */
const darkTheme: Theme = { colors: makeColors(main3) };

/** The palette, and the two themes made of it. Views take role colours from `useTheme` or `themedStyles`. */
export const ColorManager = { ...palette, defaultTheme, darkTheme, init: async () => {} };
