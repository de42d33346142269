import { game } from './GameDriver';

/** Pays the order that has just been asked for, and waits until the client has heard of it. */
export async function pay(): Promise<void> {
  await game.untilSeen('TestPayWin');
  game.tap('TestPayWin/okPayBtn');
  await game.untilGone('TestPayWin');
}
