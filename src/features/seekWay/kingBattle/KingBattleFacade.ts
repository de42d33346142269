import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { KingBattleModuleIdx as Idx } from '#net/protocol/KingBattleModuleIdx';
import type { KingBattleCommands } from './records';

/** The requests of the king battle. Those of the sea election wait for a season that has one. */
export class KingBattleFacade extends BaseNetModule<KingBattleCommands> {
  static override readonly moduleId = Idx.MODULE;

  private readonly betLock = new RequestLock();

  /** A bet is on its way: how many coins are left isn't known yet. */
  get isBetting(): boolean {
    return this.betLock.isLocked;
  }

  readonly netGetCurrentBattle = this.command(Idx.GET_CURRENT_BATTLE);
  readonly netGetBetInfo = this.command(Idx.GET_BET_INFO);
  readonly netGetCurrentBetCoins = this.question(Idx.GET_CURRENT_BAT_COINS);
  readonly netBet = this.command(Idx.BET, ['battleId', 'targetId', 'amount'], this.betLock);
  readonly netGetKingBattleRecord = this.command(Idx.GET_KING_BATTLE_RECORD, ['phase', 'group']);
  readonly netGetRankList = this.command(Idx.GET_RANK_LIST);
  readonly netGetPlayerFightRecord = this.command(Idx.GET_PLAYER_BATTLE_RECORD);
  readonly netGetBetRecord = this.command(Idx.GET_BET_RECORD);
  readonly netWorship = this.command(Idx.WORSHIP, ['targetId'], new RequestLock());
  readonly netGetPlayerInfo = this.question(Idx.GET_PLAYER_INFO);
  readonly netEntryPlay = this.command(Idx.ENTRY_PLAY);
  readonly netExitPlay = this.command(Idx.EXIT_PLAY);
  readonly netGetCanJoin = this.question(Idx.GET_CAN_JOIN);
  readonly netGetSeaOpponent = this.command(Idx.GET_OPPONENT);
  readonly netSeaElectionBattle = this.command(Idx.SEA_ELECTION_BATTLE, [], new RequestLock());
  readonly netGetPreKingBattleRecord = this.command(Idx.GET_PRE_KING_BATTLE_RECORD, ['groupId']);
  readonly netDrawRankReward = this.command(Idx.DRAW_RANK_REWARD, [], new RequestLock());
  readonly netDrawBetCoin = this.command(Idx.DRAW_BET_COIN, [], new RequestLock());
}
