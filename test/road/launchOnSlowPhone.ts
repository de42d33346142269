import { LocalSettings, SettingFlag } from '#model/settings/LocalSettings';
import type { acceptPlayer } from '#sandbox/game/acceptPlayer';
import { game } from '../driver/GameDriver';

/** A new world and a client that waits for its first tap. */
export async function launchOnSlowPhone(accept?: typeof acceptPlayer): Promise<void> {
  game.resetWorld();
  await game.launch(undefined, accept);
  slowDown();
}

/** Plays half as many frames, each of twice the length. */
export function slowDown(): void {
  LocalSettings.setFlag(SettingFlag.FRAME, false);
  game.frameMs = 1000 / 30;
}
