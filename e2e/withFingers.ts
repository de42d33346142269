import type { Page } from 'playwright-core';
import type { PlayedPage } from './playThrough';

/** Plays as on a phone, whose keyboard still holds the word when a finger taps the next button. */
export async function withFingers(page: Page): Promise<PlayedPage> {
  const keyboard = await page.context().newCDPSession(page);
  return Object.assign(page, {
    tapAt: (x: number, y: number) => page.touchscreen.tap(x, y),
    write: (text: string) => {
      const [selectionStart, selectionEnd] = [text.length, text.length];
      return keyboard.send('Input.imeSetComposition', { text, selectionStart, selectionEnd });
    },
  });
}
