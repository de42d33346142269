import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CutAKnifeModuleIdx as Idx } from '#net/protocol/CutAKnifeModuleIdx';
import type { CutAKnifeCommands } from './records';

/** The requests of the bargain. */
export class CutAKnifeFacade extends BaseNetModule<CutAKnifeCommands> {
  static override readonly moduleId = Idx.MODULE;

  protected readonly helpLock = new RequestLock();
  readonly netSendChat = this.command(Idx.SEND_CUT_CHAT, ['activityId', 'channelId'], new RequestLock());
  readonly netHelpCut = this.command(Idx.HELP_CUT, ['cutId'], this.helpLock);
  readonly netBugGoods = this.command(Idx.BUY_GOODS, ['activityId'], new RequestLock());
}
