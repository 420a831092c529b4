import { offerControl } from '../control';
import { rememberedSwitch } from '../control/rememberedSwitch';
import { record } from '../journal';
import {
  AuthenticationType,
  DeviceSecurityLevel,
  type DeviceAuthentication,
  type PretendedAuthentication,
} from './types';

// A browser has nothing enrolled, unless a test says so.
const phone = rememberedSwitch<PretendedAuthentication>('deviceAuthentication', {
  level: DeviceSecurityLevel.NONE,
  types: [AuthenticationType.FINGERPRINT],
  answer: 'success',
});
let onAnswer: (() => void) | undefined;

offerControl({
  setDeviceAuthentication(changes) {
    phone.set(changes);
    onAnswer?.();
  },
});

export const deviceAuthentication: DeviceAuthentication = {
  getEnrolledLevel: async () => phone.get().level,
  getSupportedTypes: async () => phone.get().types,
  async authenticate(message) {
    record({ service: 'deviceAuthentication', call: 'authenticate', details: { message } });
    while (phone.get().answer === 'none') await new Promise<void>((resolve) => (onAnswer = resolve));
    if (phone.get().answer === 'error') throw new Error('Device authentication is out of order');
    return phone.get().answer === 'success';
  },
};
