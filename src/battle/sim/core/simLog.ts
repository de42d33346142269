import { hostConsole } from '#framework/core/hostConsole';
import { onSimReset } from './simReset';

const said = new Set<string>();
onSimReset(() => said.clear());

/** Logs errors in the simulation's data, each line only once, as a battle meets the same error many times a second. */
export const simLog = {
  warn(text: string, ...details: unknown[]): void {
    if (isNew(text, details)) hostConsole.warn(text, ...details);
  },

  error(text: string, ...details: unknown[]): void {
    if (isNew(text, details)) hostConsole.error(text, ...details);
  },
};

function isNew(text: string, details: unknown[]): boolean {
  const key = [text, ...details].join('|');
  if (said.has(key)) return false;
  said.add(key);
  return true;
}
