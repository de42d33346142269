import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CorpsMatchModuleIdx as Idx } from '#net/protocol/CorpsMatchModuleIdx';
import type { CorpsMatchCommands } from './records';

/** The requests of the guild war. */
export class CorpsMatchFacade extends BaseNetModule<CorpsMatchCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for all orders: each changes what the next may be. */
  protected readonly orderLock = new RequestLock({ changesButton: true });
  readonly battleLock = new BattleLock(BattleType.CORPS_MATCH.name);
  private readonly drawLock = new RequestLock();

  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO);
  readonly netGetMatchInfo = this.question(Idx.GET_MATCH_INFO);
  readonly netGetOpponentInfo = this.question(Idx.GET_OPPONENT_INFO, ['viewSelf']);
  readonly netChallenge = this.command(Idx.CHALLENGE, ['fortressId', 'selectPlayerId'], this.battleLock);
  readonly netViewTotalRecord = this.question(Idx.VIEW_TOTAL_RECORD);
  readonly netViewRecord = this.question(Idx.VIEW_RECORD);
  readonly netInFortress = this.command(Idx.IN_FORTRESS, ['fortressId'], this.orderLock);
  readonly netOutFortress = this.command(Idx.OUT_FORTRESS, [], this.orderLock);
  readonly netSelectInFortress = this.command(
    Idx.SELECT_IN_FORTRESS,
    ['fortressId', 'selectPlayerIds'],
    this.orderLock,
  );
  readonly netSelectOutFortress = this.command(Idx.SELECT_OUT_FORTRESS, ['selectPlayerId'], this.orderLock);
  readonly netTabFortress = this.command(Idx.TAB_FORTRESS, ['isTab', 'fortressId'], this.orderLock);
  readonly netDrawAchieve = this.command(Idx.DRAW_ACHIEVE, ['achieveIds'], this.drawLock);
  readonly netDrawCorpsAchieve = this.command(Idx.DRAW_CORPS_ACHIEVE, ['achieveIds'], this.drawLock);
}
