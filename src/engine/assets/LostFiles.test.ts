import { expect, test, vi } from 'vitest';
import { OutageError } from '../host/OutageError';
import { LostFiles } from './LostFiles';

test('a file that is always broken and needed again and again does not stop other lost ones', async () => {
  vi.useFakeTimers();
  let isDown = true;
  const files = new LostFiles((url, _options, done) => done(isDown || url === 'blow' ? new OutageError('503') : null));
  const ask = (url: string) => {
    const done = vi.fn();
    void files.load(url, {}, done);
    return done;
  };
  ask('hero');
  ask('blow');
  isDown = false;
  ask('blow');
  ask('blow');
  const hero = ask('hero');
  await vi.advanceTimersByTimeAsync(2000);
  expect(hero).toHaveBeenCalledExactlyOnceWith(null, undefined);
});
