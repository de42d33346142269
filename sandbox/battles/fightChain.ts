import type { GameWorld } from '../game/GameWorld';
import { type Battle, battleReport, hasAttackerWon } from './battleReport';
import type { Fighter } from './heroFighter';

interface Chain extends Pick<Battle, 'type' | 'winner'> {
  attackers: readonly Fighter[];
  defenders: readonly Fighter[];
}

/** The winner of a duel stays, with the life that he has left; the other side sends its next fighter. */
export function fightChain(world: GameWorld, { type, attackers, defenders, winner }: Chain) {
  const reports = [];
  const [ours, theirs] = [[...attackers], [...defenders]];
  while (ours[0] && theirs[0]) {
    const report = battleReport(world, { type, attacker: ours[0], defender: theirs[0], ...(winner && { winner }) });
    const isWon = hasAttackerWon(report);
    reports.push(report);
    (isWon ? theirs : ours).shift();
    const [stayer] = isWon ? ours : theirs;
    const outcome = isWon ? report.attackRecorder : report.defendRecorder;
    const life = outcome?.unitUploadVos[0]?.curHp;
    if (stayer && life) stayer.units[0].values = { ...stayer.units[0].values, HP: life };
  }
  return reports;
}
