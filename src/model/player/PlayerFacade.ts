import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';
import type { PlayerCommands } from './records';

/** The requests of the player's profile. */
export class PlayerFacade extends BaseNetModule<PlayerCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The rename window holds it too, while a name is being checked. */
  readonly renameLock = new RequestLock();

  readonly netChangeIcon = this.command(Idx.COMMAND_CHANGE_ICON, ['configId']);
  readonly netChangeIconOutline = this.command(Idx.COMMAND_CHANGE_ICON_OUTLINE, ['configId']);
  readonly netChangeChatBubble = this.command(Idx.COMMAND_CHANGE_CHAT_BUBBLE, ['configId']);
  readonly netUseTitle = this.command(Idx.COMMAND_USE_TITLE, ['configId']);
  readonly netTakeoffTitle = this.command(Idx.COMMAND_TAKEOFF_TITLE);
  readonly netRename = this.command(Idx.COMMAND_RENAME, ['name'], this.renameLock);
  readonly netVisitorModify = this.command(Idx.COMMAND_VISITOR_MIDIFY, ['name', 'role'], this.renameLock);
  readonly netSetDeclaration = this.command(Idx.COMMAND_DECLARATION, ['declaration', 'show']);
  readonly netChangeSex = this.command(Idx.CHANGE_SEX, ['sex']);
  readonly netUnlockRole = this.command(Idx.UNLOCK_ROLE, ['roleId'], new RequestLock());
  readonly netChangeRole = this.command(Idx.CHANGE_ROLE, ['roleId']);
  readonly netViewOther = this.command(Idx.VIEW_OTHER, ['otherId']);
  readonly netDrawSmallRoutineReward = this.command(Idx.COMMAND_DRAW_SMALL_ROUTINE_REWARD, ['key'], new RequestLock());
  readonly netChangeJob = this.command(Idx.CHANGE_JOB, ['jobType']);
  readonly netUpLevelSuit = this.command(Idx.UP_LEVEL_SUIT, ['suitId']);
  readonly netUnlockScene = this.command(Idx.UNLOCK_SCENE, ['sceneId']);
  readonly netChangeScene = this.command(Idx.CHANGE_SCENE, ['sceneId']);
}
