export const InsuranceAddonStack = () => null;
