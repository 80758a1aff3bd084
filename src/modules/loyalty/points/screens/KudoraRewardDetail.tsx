/** A header over a blank page: no reward has details yet. */
export const KudoraRewardDetail = () => null;
