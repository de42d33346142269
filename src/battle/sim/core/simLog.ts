import { hostConsole } from '#framework/core/hostConsole';
import { onSimReset } from './simReset';

const said = new Set<string>();
onSimReset(() => said.clear());

/**
 * The simulation's complaints about its data. A battle meets the same gap many times a second, so each
 * line is written once a run.
 */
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
