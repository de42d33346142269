import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import type { PackedReport } from '#battle/view/room/BattleReport';
import { LOMgr } from '#tables/core/LOMgr';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { tableArchive } from '../tableArchive';
import { CAMP_ARTS, CAMP_LEVELS, previewReportOf } from '../tables/martialArts/looks';
import { MAX_STAR, starId } from '../tables/martialArts/martialArts';
import { onSide } from './battleReport';
import { duellist } from './firstBattle';

/** The stored duel of that name, as JSON: a master who knows one art alone. The client computes it from the seed. */
export async function artPreview(name: string): Promise<string | null> {
  const shown = CAMP_ARTS.find(({ art }) => previewReportOf(art.id) === name);
  if (!shown) return null;
  LOMgr.ins.init(await tableArchive());
  const { art, camp } = shown;
  const star = MartialArtsStarConfigLO.get(starId(art.id, MAX_STAR));
  if (!star) return null;
  const master = duellist(`${camp.name}宗师`, 1201, 60, 1);
  const skill = SHMonsterFighterBuilder.ins.buildBattleSkill(star, MartialArtsConfigLO.get(art.id), 1, undefined);
  master.units[0].battleMAInfoVos = [{ ...skill, campId: camp.id, campLevel: CAMP_LEVELS.length }];
  const pupil = duellist('陪练弟子', 1001, 50, 1);
  pupil.units[0].battleMAInfoVos = [];
  for (const { units } of [master, pupil]) units[0].skillIds = ['DAO_NORMAL'];
  const attackerVo = onSide(master, 'A');
  const defendVo = onSide(pupil, 'D');
  const report: PackedReport = { battleInitInfo: { type: 'TEST', seed: 1, attackerVo, defendVo } };
  return JSON.stringify(report);
}
