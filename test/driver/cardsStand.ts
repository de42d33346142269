import { game } from './GameDriver';
import { tapAndWait } from './tapAndWait';

const GREAT_ART = 'MartialArtsGetJueXueScene';

/** Waits until the cards of a draw stand in this scene, and taps the great arts away. */
export async function cardsStand(scene: string): Promise<void> {
  await game.untilSeen(`${scene}/backBtn`);
  await game.pass(200);
  while (game.sees(GREAT_ART)) await tapAndWait(`${GREAT_ART}/clickBox`);
}
