import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CorpsBusinessModuleIdx as Idx } from '#net/protocol/CorpsBusinessModuleIdx';
import type { CorpsBusinessCommands } from './records';

/** The requests of the guild's treasury, of the help among members, and of the calls to gather. */
export class CorpsBusinessFacade extends BaseNetModule<CorpsBusinessCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly tradeLock = new RequestLock();

  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO);
  readonly netReqAssist = this.command(Idx.REQ_ASSIST, [], new RequestLock());
  readonly netAssistOther = this.command(Idx.ASSIST_OTHER, ['target'], new RequestLock());
  readonly netGetReqAssistList = this.question(Idx.GET_REQ_ASSIST_LIST);
  readonly netGetCorpsTreasureInfo = this.question(Idx.GET_CORPS_TREASURE_INFO);
  /** For a tap, which must not be lost while the model asks by itself. */
  readonly netViewCorpsTreasure = this.command(Idx.GET_CORPS_TREASURE_INFO, [], new RequestLock({ timeoutMs: 500 }));
  readonly netBargainPrice = this.command(Idx.BARGAIN_PRICE, [], this.tradeLock);
  readonly netBuyTreasure = this.command(Idx.BUY_TREASURE, ['price'], this.tradeLock);
  readonly netCorpsNotice = this.command(Idx.CORPS_NOTICE, ['type'], new RequestLock());
}
