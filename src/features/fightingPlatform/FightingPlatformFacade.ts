import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { FightingPlatformModuleIdx as Idx } from '#net/protocol/FightingPlatformModuleIdx';
import type { FightingPlatformCommands } from './records';

/** The requests of the fighting platform. */
export class FightingPlatformFacade extends BaseNetModule<FightingPlatformCommands> {
  static override readonly moduleId = Idx.MODULE;

  /** The button that asks for the coins then bets them. */
  private readonly coinLock = new RequestLock({ changesButton: true });

  readonly netGetPlayerInfo = this.question(Idx.GET_PLAYER_INFO);
  readonly netGetCanJoin = this.question(Idx.GET_CAN_JOIN);
  readonly netGetCurrentBattle = this.command(Idx.GET_CURRENT_BATTLE);
  readonly netGetBetInfo = this.question(Idx.GET_BET_INFO);
  readonly netBet = this.command(Idx.BET, ['targetId', 'amount'], this.coinLock);
  readonly netDrawBetCoin = this.command(Idx.DRAW_BET_COIN, [], this.coinLock);
  readonly netGetRaces = this.command(Idx.GET_KING_BATTLE_RECORD, ['phase', 'group']);
  readonly netGetFormerRaces = this.command(Idx.GET_PRE, ['phase', 'group']);
  readonly netGetOwnRecords = this.question(Idx.GET_PLAYER_BATTLE_RECORD);
  readonly netGetGuessRecords = this.question(Idx.GET_BET_RECORD);
  readonly netWorship = this.command(Idx.WORSHIP, ['targetId'], new RequestLock());
  readonly netGetPreTop = this.question(Idx.GET_PRE_TOP);
}
