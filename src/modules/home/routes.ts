/**
 * Holds the home view's route name as a literal type.
 */
export const Home = { HomeView: 'HomeView' } as const;
