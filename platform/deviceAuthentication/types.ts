/** How well the phone's owner has protected it, from nothing to strong biometrics. */
export const DeviceSecurityLevel = { NONE: 0, SECRET: 1, BIOMETRIC_WEAK: 2, BIOMETRIC_STRONG: 3 } as const;
export type DeviceSecurityLevel = (typeof DeviceSecurityLevel)[keyof typeof DeviceSecurityLevel];

export const AuthenticationType = { FINGERPRINT: 1, FACIAL_RECOGNITION: 2, IRIS: 3 } as const;
export type AuthenticationType = (typeof AuthenticationType)[keyof typeof AuthenticationType];

/** The phone's own question whether its owner holds it: biometrics, or else the passcode. */
export interface DeviceAuthentication {
  getEnrolledLevel(): Promise<DeviceSecurityLevel>;
  getSupportedTypes(): Promise<AuthenticationType[]>;
  /** False when the user cancels or isn't recognised. Fails when the service does. The label is that of an iPhone's button. */
  authenticate(message: string, cancelLabel: string): Promise<boolean>;
}

/** The phone that a browser pretends to be. A prompt stays open while the answer is "none". */
export interface PretendedAuthentication {
  level: DeviceSecurityLevel;
  types: AuthenticationType[];
  answer: 'success' | 'refusal' | 'error' | 'none';
}
