import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { BattleModuleIdx as Idx } from '#net/protocol/BattleModuleIdx';
import type { BattleCommands } from './records';

/** The requests of battles. */
export class BattleFacade extends BaseNetModule<BattleCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netViewMonsterLineup = this.command(Idx.VIEW_MONSTER_LINEUP, ['monsterId']);
  readonly netViewMonstersLineup = this.command(Idx.VIEW_MONSTERS_LINEUP, ['monsterIds']);
  readonly netStartBattle = this.command(Idx.START_BATTLE);
  readonly netSkipBattle = this.command(Idx.SKIP_BATTLE);
  readonly netNextAction = this.command(Idx.NEXT_ACTION);
  readonly netManualSkill = this.command(Idx.MANUAL_SKILL);
  readonly netUploadBattleResult = this.command(Idx.UPLOAD_BATTLE_RESULT, ['vo']);
  readonly netExitBattle = this.command(Idx.EXIT_BATTLE_SCENE, ['battleSceneId']);
  readonly netGetLittleMonster = this.command(Idx.GET_LITTLE_MONSTER_INFO, ['monsterId', 'index']);
}
