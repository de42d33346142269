import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CorpsBountyModuleIdx as Idx } from '#net/protocol/CorpsBountyModuleIdx';
import type { CorpsBountyCommands } from './records';

/** The requests of the guild's bounty bar: tasks are taken, given up and handed in. */
export class CorpsBountyFacade extends BaseNetModule<CorpsBountyCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly claimLock = new RequestLock();

  readonly netGetModuleInfo = this.command(Idx.GET_MODULE_INFO);
  readonly netViewBountyBar = this.command(Idx.VIEW_BOUNTY_BAR);
  readonly netAcceptTask = this.command(Idx.ACCEPT_TASK, ['bar', 'taskId']);
  readonly netSpeedUpRefresh = this.command(Idx.SPEED_UP_REFRESH, ['bar'], this.claimLock);
  readonly netGiveUpTask = this.command(Idx.GIVE_UP_TASK, ['taskId']);
  readonly netDrawTask = this.command(Idx.DRAW_TASK, ['taskId'], this.claimLock);
  readonly netViewCorpsRank = this.command(Idx.VIEW_CORPS_RANK);
}
