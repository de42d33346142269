import { AccountModuleIdx } from './protocol/AccountModuleIdx';

const SECRETS = new Set(['sign', 'gameSign', 'token', 'userToken']);
const MASK = '***';

/** A message as text for the log, without tokens, login keys and signatures. */
export function loggable(module: number, value: unknown): string {
  const isSecret = (name: string) => SECRETS.has(name) || (name === 'key' && module === AccountModuleIdx.MODULE);
  return JSON.stringify(value, (name, part) => (isSecret(name) && part ? MASK : part)) ?? '';
}
