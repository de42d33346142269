import type { PackedReport } from '#battle/view/room/BattleReport';
import { LOMgr } from '#tables/core/LOMgr';
import { onSide } from '../battles/battleReport';
import { duellist } from '../battles/firstBattle';
import { tableArchive } from '../tableArchive';
import { previewOf, WEAPONS } from '../tables/darts/weapons';
import { armWithDarts } from './armWithDarts';

/** The duel of this name, as JSON, in which a hidden weapon is thrown whenever it is ready. */
export async function dartsPreview(name: string): Promise<string | null> {
  const weapon = WEAPONS.find((each) => previewOf(each) === name);
  if (!weapon) return null;
  LOMgr.ins.init(await tableArchive());
  const hero = duellist('少侠', 1201, 50, 1);
  armWithDarts(hero, [{ baseId: weapon.id, level: 1 }], { 1: weapon.id });
  for (const dart of hero.units[0].dartsInfos ?? []) dart.conditionId = '';
  const sides = { attackerVo: onSide(hero, 'A'), defendVo: onSide(duellist('陪练', 1001, 50, 1), 'D') };
  const report: PackedReport = { battleInitInfo: { type: 'TEST', seed: 1, ...sides } };
  return JSON.stringify(report);
}
