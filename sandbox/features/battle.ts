import type { BattleUploadVo } from '#battle/sim/data/BattleRecords';
import { BattleResult } from '#battle/sim/data/BattleResult';
import { BattleModuleIdx as Idx } from '#net/protocol/BattleModuleIdx';
import { feature } from '../game/feature';
import { creditable } from '../game/records';

/** The client's result is believed. What follows from it is up to the feature whose battle it was. */
export default feature({
  module: Idx.MODULE,
  answers: {
    [Idx.UPLOAD_BATTLE_RESULT](_state, { vo: upload }: { vo: BattleUploadVo }, player) {
      const judge = player.world.features.judging(upload.type);
      if (!judge) throw new Error(`no feature has ${upload.type} in its "battles"`);
      const isWin = upload.battleResult === BattleResult.ATTACK.name;
      const moduleObj = creditable(judge.battles?.[upload.type]?.(player.stateOf(judge), { isWin, upload }, player));
      return { _cls_: 'battle.model.BattleEndVo', result: upload.battleResult, battleType: upload.type, moduleObj };
    },
  },
});
