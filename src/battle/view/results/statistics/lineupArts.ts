import { lateModel } from '#model/lateModel';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';

/** The martial arts of a lineup, divided into attacking and assisting ones. */
export function lineupArts(arts: readonly BattleMAInfoVo[] | null | undefined) {
  const assistTypes = lateModel('MartialArtsDeployMgr')?.assistTypes ?? [];
  const ofGroup = (isAssist: boolean) =>
    (arts ?? []).filter(({ baseId }) => {
      const row = MartialArtsConfigLO.get(baseId);
      return !!row && assistTypes.includes(row.battleType) === isAssist;
    });
  return { main: ofGroup(false), assist: ofGroup(true) };
}
