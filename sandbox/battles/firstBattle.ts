import type { PackedReport } from '#battle/view/room/BattleReport';
import { LOMgr } from '#tables/core/LOMgr';
import { tableArchive } from '../tableArchive';
import { onSide } from './battleReport';
import { type Fighter, heroFighter } from './heroFighter';

/** Few blows decide it: a new player is waiting. */
const LIFE_IN_ATTACKS = 11;
/** Row of `RoleSkinLO`. */
const VILLAIN_SKIN = 1409;

export function duellist(name: string, role: number, level: number, schoolId: number): Fighter {
  const fighter = heroFighter({ id: '-1', name, role, level }, schoolId);
  const [main] = fighter.units;
  const life = (main.values?.ATTACK ?? 0) * LIFE_IN_ATTACKS;
  main.values = { ...main.values, HP: life, HP_MAX: life };
  return fighter;
}

/** The duel of the comic, as JSON. It has no records: the client computes them from the seed. */
export async function firstBattle(): Promise<string> {
  LOMgr.ins.init(await tableArchive());
  const attackerVo = onSide(duellist('少侠', 1201, 60, 4), 'A');
  const villain = duellist('黑衣人', 0, 50, 1);
  villain.units[0].unitModelInfo.model = VILLAIN_SKIN;
  const defendVo = onSide(villain, 'D');
  const report: PackedReport = { battleInitInfo: { type: 'TEST', seed: 1, attackerVo, defendVo } };
  return JSON.stringify(report);
}
