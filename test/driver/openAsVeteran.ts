import { game, WAY_MS } from './GameDriver';

/** Logs in as a veteran, in further stages if any are named, and opens a function. Its first replies have come. */
export async function openAsVeteran(uiId: string, ...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  await game.open(uiId);
  await game.pass(WAY_MS + 50);
}
