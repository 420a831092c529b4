import { Refusal } from '../server/endpoint';

export function checkNetwork(network: unknown): void {
  if (network !== 'mainnet' && network !== 'testnet') {
    throw new Refusal(422, 'invalid_network', 'The network must be "mainnet" or "testnet"');
  }
}
