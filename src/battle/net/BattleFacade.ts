import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import type { BattleUploadVo } from '../sim/data/BattleRecords';

export class BattleFacade extends BaseNetModule {
  static override readonly moduleId = BattleModuleIdx.MODULE;

  netViewMonsterLineup(monsterId: number, callback?: NetCallback): void {
    this.request(BattleModuleIdx.VIEW_MONSTER_LINEUP, { monsterId }, callback);
  }

  netViewMonstersLineup(monsterIds: readonly number[], callback?: NetCallback): void {
    this.request(BattleModuleIdx.VIEW_MONSTERS_LINEUP, { monsterIds }, callback);
  }

  netStartBattle(callback?: NetCallback): void {
    this.request(BattleModuleIdx.START_BATTLE, null, callback);
  }

  netSkipBattle(callback?: NetCallback): void {
    this.request(BattleModuleIdx.SKIP_BATTLE, null, callback);
  }

  netNextAction(callback?: NetCallback): void {
    this.request(BattleModuleIdx.NEXT_ACTION, null, callback);
  }

  netManualSkill(callback?: NetCallback): void {
    this.request(BattleModuleIdx.MANUAL_SKILL, null, callback);
  }

  netUploadBattleResult(vo: BattleUploadVo, callback?: NetCallback): void {
    this.request(BattleModuleIdx.UPLOAD_BATTLE_RESULT, { vo }, callback);
  }

  netExitBattle(battleSceneId: number, callback?: NetCallback): void {
    this.request(BattleModuleIdx.EXIT_BATTLE_SCENE, { battleSceneId }, callback);
  }

  netGetLittleMonster(monsterId: number, index: number, callback?: NetCallback): void {
    this.request(BattleModuleIdx.GET_LITTLE_MONSTER_INFO, { monsterId, index }, callback);
  }
}
