import { onTestFinished, vi } from 'vitest';
import { hostConsole } from '#framework/core/hostConsole';

/** What the code writes to the console in this test, instead of the console. */
export function complaints(): string[] {
  const said: string[] = [];
  const note = (...words: unknown[]): void => {
    said.push(words.join(' '));
  };
  const spies = [vi.spyOn(hostConsole, 'warn'), vi.spyOn(hostConsole, 'error')];
  for (const spy of spies) spy.mockImplementation(note);
  onTestFinished(() => {
    for (const spy of spies) spy.mockRestore();
  });
  return said;
}
