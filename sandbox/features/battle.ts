import type { BattleCommands, MonsterLineup } from '#battle/net/records';
import { BattleResult } from '#battle/sim/data/BattleResult';
import { BattleModuleIdx as Idx } from '#net/protocol/BattleModuleIdx';
import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { monsterFighter } from '../battles/heroFighter';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { creditable } from '../game/records';
import { traitsOf } from '../tables/hang/bosses';

function lineupOf(monsterId: number): MonsterLineup {
  if (!MonsterFighterLO.get(monsterId)) refuse(ErrorCode.NOT_FOUND);
  const [{ unitModelInfo, battleMAInfoVos }] = monsterFighter(monsterId).units;
  const { fight, model: modelId, baseId: roleId } = unitModelInfo;
  const name = RoleSkinLO.get(modelId)?.name;
  return {
    fighterModelInfo: { name, fight, modelId, roleId },
    maInfoVos: battleMAInfoVos,
    specialSkillIds: traitsOf(monsterId),
  };
}

/** The client's result is believed. What follows from it is up to the feature whose battle it was. */
export default feature<undefined, BattleCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.VIEW_MONSTER_LINEUP]: (_state, { monsterId }) => lineupOf(Number(monsterId)),
    [Idx.VIEW_MONSTERS_LINEUP]: (_state, { monsterIds }) => monsterIds.map(lineupOf),
    [Idx.GET_LITTLE_MONSTER_INFO]: (_state, { monsterId }) => lineupOf(monsterId),
    [Idx.UPLOAD_BATTLE_RESULT](_state, { vo: upload }, player) {
      const judge = player.world.features.judging(upload.type);
      if (!judge) throw new Error(`no feature has ${upload.type} in its "battles"`);
      const isWin = upload.battleResult === BattleResult.ATTACK.name;
      const moduleObj = creditable(judge.battles?.[upload.type]?.(player.stateOf(judge), { isWin, upload }, player));
      return { _cls_: 'battle.model.BattleEndVo', result: upload.battleResult, battleType: upload.type, moduleObj };
    },
  },
});
