import { PlayerModule } from '#model/player/PlayerModule';

const [BEATABLE, STRONGER] = ['#9fe0b4', '#ff9a86'];

/** Of an enemy's fight power on a dark plate: whether the player is at least as strong. */
export function fightColor(fight: number): string {
  return PlayerModule.ins.fight >= fight ? BEATABLE : STRONGER;
}
