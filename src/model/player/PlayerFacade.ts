import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';
import type { PlayerCommands } from './records';

/** The requests of the player's profile. */
export class PlayerFacade extends BaseNetModule<PlayerCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The rename window holds it too, while a name is being checked. */
  readonly renameLock = new RequestLock();

  readonly netChangeIcon = this.commandWithReply(Idx.COMMAND_CHANGE_ICON, ['configId']);
  readonly netChangeIconOutline = this.commandWithReply(Idx.COMMAND_CHANGE_ICON_OUTLINE, ['configId']);
  readonly netChangeChatBubble = this.commandWithReply(Idx.COMMAND_CHANGE_CHAT_BUBBLE, ['configId']);
  readonly netUseTitle = this.commandWithReply(Idx.COMMAND_USE_TITLE, ['configId']);
  readonly netTakeoffTitle = this.commandWithReply(Idx.COMMAND_TAKEOFF_TITLE);
  readonly netRename = this.commandWithReply(Idx.COMMAND_RENAME, ['name'], this.renameLock);
  readonly netVisitorModify = this.commandWithReply(Idx.COMMAND_VISITOR_MIDIFY, ['name', 'role'], this.renameLock);
  readonly netSetDeclaration = this.commandWithReply(Idx.COMMAND_DECLARATION, ['declaration', 'show']);
  readonly netChangeSex = this.commandWithReply(Idx.CHANGE_SEX, ['sex']);
  readonly netUnlockRole = this.commandWithReply(Idx.UNLOCK_ROLE, ['roleId'], new RequestLock());
  readonly netChangeRole = this.commandWithReply(Idx.CHANGE_ROLE, ['roleId']);
  readonly netViewOther = this.commandWithReply(Idx.VIEW_OTHER, ['otherId']);
  readonly netDrawSmallRoutineReward = this.commandWithReply(
    Idx.COMMAND_DRAW_SMALL_ROUTINE_REWARD,
    ['key'],
    new RequestLock(),
  );
  readonly netChangeJob = this.commandWithReply(Idx.CHANGE_JOB, ['jobType']);
  readonly netUpLevelSuit = this.commandWithReply(Idx.UP_LEVEL_SUIT, ['suitId']);
  readonly netUnlockScene = this.commandWithReply(Idx.UNLOCK_SCENE, ['sceneId']);
  readonly netChangeScene = this.commandWithReply(Idx.CHANGE_SCENE, ['sceneId']);
}
