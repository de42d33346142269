import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { SocialityModuleIdx as Idx } from '#net/protocol/SocialityModuleIdx';
import type { SocialityCommands } from './records';

/** The requests of the friends. */
export class SocialityFacade extends BaseNetModule<SocialityCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The next applicant moves up under the finger. */
  private readonly answerLock = new RequestLock({ changesButton: true });
  private readonly pointLock = new RequestLock();

  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO);
  readonly netGetFriends = this.question(Idx.COMMAND_GET_SOCIALITY, ['page']);
  readonly netApplyFriend = this.command(Idx.COMMAND_APPLY_FRIEND, ['targets'], new RequestLock());
  readonly netRemoveFriend = this.command(Idx.COMMAND_REMOVE_FRIEND, ['target']);
  readonly netAddToBlacklist = this.command(Idx.COMMAND_ADD_TO_BLACKLIST, ['targetId']);
  readonly netRemoveBlacklist = this.command(
    Idx.COMMAND_REMOVE_TO_BLACKLIST,
    ['targetId'],
    new RequestLock({ changesButton: true }),
  );
  readonly netSearch = this.command(Idx.COMMAND_SEARCH, ['name']);
  readonly netRefuseApply = this.command(Idx.COMMAND_REFUSE_APPLY, ['applicantId'], this.answerLock);
  readonly netAgreeApply = this.command(Idx.COMMAND_AGREE_APPLY, ['applicantId'], this.answerLock);
  readonly netSendPoint = this.command(Idx.SEND_POINT, ['targetId'], this.pointLock);
  readonly netAutoSendPoint = this.command(Idx.AUTO_SEND_POINT, [], this.pointLock);
  readonly netDrawPoint = this.command(Idx.DRAW_POINT, [], this.pointLock);
  readonly netDrawFriendPoint = this.command(Idx.DRAW_FRIEND_POINT, ['targetId'], this.pointLock);
  readonly netRecommendFriend = this.question(Idx.COMMAND_RECOMMEND_FRIEND);
  readonly netGetPresent = this.command(Idx.GET_PRESENT, ['page']);
  readonly netGetBlacks = this.question(Idx.GET_BLACKS, ['page']);
  readonly netGetApplys = this.question(Idx.GET_APPLYS, ['page']);
  readonly netFollow = this.command(Idx.FOLLOW, ['target']);
  readonly netCancelFollow = this.command(Idx.CANCEL_FOLLOW, ['target']);
  readonly netSearchByShortId = this.command(Idx.SEARCH_BY_SHORT_ID, ['shortId']);
  readonly netOneKeyReject = this.command(Idx.ONE_KEY_REJECT, [], this.answerLock);
  readonly netOneKeyAgreeApply = this.command(Idx.ONE_KEY_AGREE_APPLY, [], this.answerLock);
  readonly netViewFans = this.command(Idx.VIEW_FANS, ['fansIds']);
  readonly netViewFollow = this.command(Idx.VIEW_FOLLOW, ['followIds']);
  readonly netPrivateChat = this.command(Idx.PRIVATE_CHAT, ['messageVo']);
}
