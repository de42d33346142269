import { afterEach, expect, test, vi } from 'vitest';
import { KeyboardRoom } from './KeyboardRoom';

const page = { clientWidth: 390, clientHeight: 844, scrollTop: 0 };
const canvas = { style: { minHeight: '' } };

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

function resize(clientWidth: number, clientHeight: number): string {
  Object.assign(page, { clientWidth, clientHeight });
  window.dispatchEvent(new Event('resize'));
  return canvas.style.minHeight;
}

test('the game keeps its height while the keyboard is open, in both orientations of the device', () => {
  vi.useFakeTimers();
  vi.stubGlobal('window', new EventTarget());
  const room = new KeyboardRoom(page as HTMLElement, canvas as HTMLElement);
  room.enter();
  expect([resize(390, 500), resize(844, 390), resize(844, 150), resize(390, 500)]).toEqual([
    '844px',
    '390px',
    '390px',
    '844px',
  ]);
  // The player taps another field next.
  room.leave();
  room.enter();
  vi.advanceTimersByTime(60_000);
  expect(resize(390, 450)).toBe('844px');
  room.leave();
  expect(resize(390, 500)).toBe('844px');
  // If the page stays small, it was not because of the keyboard.
  vi.advanceTimersByTime(60_000);
  expect([canvas.style.minHeight, resize(390, 400)]).toEqual(['', '']);
});

test('the game moves only for a field that would be hidden, so that the next one stays under the finger', () => {
  const small = { clientHeight: 500, scrollTop: 0 };
  const room = new KeyboardRoom(small as HTMLElement, canvas as HTMLElement);
  const scrolled = [700, 500, 100].map((top) => {
    room.reveal(top - small.scrollTop, top + 40 - small.scrollTop);
    return small.scrollTop;
  });
  expect(scrolled).toEqual([248, 248, 92]);
});
