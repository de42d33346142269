import { BaseNetModule } from '#framework/BaseNetModule';
import { BattleModuleIdx as Idx } from '#net/protocol/BattleModuleIdx';
import type { BattleCommands } from './records';

/** The requests of battles. */
export class BattleFacade extends BaseNetModule<BattleCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netViewMonsterLineup = this.command(Idx.VIEW_MONSTER_LINEUP, ['monsterId']);
  readonly netViewMonstersLineup = this.commandWithReply(Idx.VIEW_MONSTERS_LINEUP, ['monsterIds']);
  readonly netStartBattle = this.commandWithReply(Idx.START_BATTLE);
  readonly netSkipBattle = this.commandWithReply(Idx.SKIP_BATTLE);
  readonly netNextAction = this.commandWithReply(Idx.NEXT_ACTION);
  readonly netManualSkill = this.commandWithReply(Idx.MANUAL_SKILL);
  readonly netUploadBattleResult = this.commandWithReply(Idx.UPLOAD_BATTLE_RESULT, ['vo']);
  readonly netExitBattle = this.commandWithReply(Idx.EXIT_BATTLE_SCENE, ['battleSceneId']);
  readonly netGetLittleMonster = this.commandWithReply(Idx.GET_LITTLE_MONSTER_INFO, ['monsterId', 'index']);
}
