/** How well the phone's owner has protected it, from nothing to strong biometrics. */
export const DeviceSecurityLevel = { NONE: 0, SECRET: 1, BIOMETRIC_WEAK: 2, BIOMETRIC_STRONG: 3 } as const;
export type DeviceSecurityLevel = (typeof DeviceSecurityLevel)[keyof typeof DeviceSecurityLevel];
