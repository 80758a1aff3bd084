/** The parts of a profile that are read and changed at one address each. */
export const profilePaths = {
  profileInfo: '/personal/profile/info',
  profileContract: '/personal/profile/contact',
  profileHealth: '/personal/profile/health',
  profileMileage: '/personal/profile/mileage',
  profilePassport: '/personal/profile/passport',
  profileAddress: '/personal/profile/address',
  profileEmail: '/personal/profile/emails',
  profilePhones: '/personal/profile/phones',
} as const;
