import { MainUIMgr } from '#framework/MainUIMgr';
import { drawFromSeed } from '../../drawFromSeed';
import { game, type LoginOptions } from '../../driver/GameDriver';
import { collectFailures } from '../../failures';
import { resetGame } from '../../resetGame';
import { HOARDER } from '../hoarder';
import { clientClock } from './ClientClock';

/** The windows that greet a player have come by then. */
const GREETED_AFTER_MS = 2000;
const CLOSED_AFTER_MS = 300;

/** A new client, with nothing above its main scene. */
export async function enterAsHoarder({ stages = [], ...options }: LoginOptions = {}): Promise<void> {
  collectFailures();
  drawFromSeed();
  resetGame();
  await game.login({ ...options, stages: [...HOARDER, ...stages], accept: clientClock.accept });
  clientClock.leaveOutFiles();
  await game.pass(GREETED_AFTER_MS);
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  await game.pass(CLOSED_AFTER_MS);
}
