import type { PackedReport } from '#battle/view/room/BattleReport';
import { LOMgr } from '#tables/core/LOMgr';
import { tableArchive } from '../tableArchive';
import { onSide } from './battleReport';
import { type Fighter, heroFighter } from './heroFighter';

/** Few blows decide it: a new player is waiting. */
const LIFE_IN_ATTACKS = 11;

function duellist(name: string, role: number, level: number, schoolId: number): Fighter {
  const fighter = heroFighter({ id: '-1', name, role, level }, schoolId);
  const [main] = fighter.units;
  const life = (main.values?.ATTACK ?? 0) * LIFE_IN_ATTACKS;
  main.values = { ...main.values, HP: life, HP_MAX: life };
  return fighter;
}

/** The duel of the comic, as JSON. It has no records: the client computes them from the seed. */
export async function firstBattle(): Promise<string> {
  LOMgr.ins.init(await tableArchive());
  const attackerVo = onSide(duellist('少侠', 3, 60, 4), 'A');
  const defendVo = onSide(duellist('黑衣人', 4, 50, 1), 'D');
  const report: PackedReport = { battleInitInfo: { type: 'TEST', seed: 1, attackerVo, defendVo } };
  return JSON.stringify(report);
}
