import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { KingBattleModuleIdx as Idx } from '#net/protocol/KingBattleModuleIdx';
import { KingBattleFacade } from './KingBattleFacade';
import { KingBattleModule } from './KingBattleModule';
import type { KingBattlePhase } from './KingBattlePhase';
import type { MatchSide } from './OwnMatch';
import type { CurrentBattle, KingBattleSeason, KingMatch, KingRankEntry } from './records';

/** What the player does in the king battle: bets, worships, claims. */
@SingletonM
export class KingBattleNetCmd extends KingBattleFacade {
  declare static readonly ins: KingBattleNetCmd;

  getPlayerInfo(): void {
    this.netGetPlayerInfo((info) => KingBattleModule.ins.setPlayerInfo(info));
  }

  getCanJoin(): void {
    this.netGetCanJoin((canJoin) => KingBattleModule.ins.setCanJoin(canJoin));
  }

  getCurrentBattle(): void {
    this.netGetCurrentBattle((battle) => {
      KingBattleModule.ins.ownMatch.battle = battle;
    });
  }

  getCurrentBetCoins(): void {
    this.netGetCurrentBetCoins((coins) => KingBattleModule.ins.setCoins(coins));
  }

  /** The three rounds of a tab, for one group of eight. */
  getKingBattleRecord(firstPhase: KingBattlePhase, group: number, onDone: () => void): void {
    this.netGetKingBattleRecord(firstPhase.name, group, (matches) => {
      KingBattleModule.ins.book.merge(matches);
      onDone();
    });
  }

  getBetRecord(): void {
    this.netGetBetRecord((bets) => KingBattleModule.ins.setBets(bets));
  }

  /** Sends a bet, or tells the player what forbids it. */
  bet(match: KingMatch, targetId: Id, amount: number, onDone: () => void): void {
    const { timetable, book, betCoinCount } = KingBattleModule.ins;
    const known = book.betOn(match);
    if (!timetable.betting.isOpen) App.tips.toast(timetable.betting.reason);
    else if (betCoinCount <= 0) App.tips.toast('当前竞猜币不足');
    else if (known && !isSameId(known.target, targetId)) App.tips.toast('您已支持当场比赛');
    else {
      this.netBet(match.battleId, targetId, amount, () => {
        KingBattleModule.ins.onBet(match, targetId, amount);
        const { attackerShowVo, defenderShowVo } = match;
        const backed = isSameId(match.attackerId, targetId) ? attackerShowVo : defenderShowVo;
        if (backed) App.tips.toast(`成功给${backed.name}支持${amount}竞猜币`);
        onDone();
      });
    }
  }

  worship(champion: KingRankEntry | undefined): void {
    if (!champion) App.tips.toast('暂无上榜玩家');
    else if (KingBattleModule.ins.worshipsLeft <= 0) App.tips.toast('今日点赞次数已达上限');
    else {
      this.netWorship(champion.id, (rewards) => {
        champion.beWorshipTimes = (champion.beWorshipTimes ?? 0) + 1;
        KingBattleModule.ins.onWorshipped();
        RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      });
    }
  }

  getPreKingBattleRecord(groupId: number, onDone: (champion: KingRankEntry | undefined) => void): void {
    this.netGetPreKingBattleRecord(groupId, (record) => onDone(record?.playerBaseVo ?? undefined));
  }

  /** Claims the reward of the ranking. */
  getDrawRankReward(): void {
    if (!KingBattleModule.ins.checkCanDrawReward(true)) return;
    this.netDrawRankReward((rewards) => {
      KingBattleModule.ins.onRewardDrawn();
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  /** Claims the coins of the guesses. */
  getDrawBetCoin(): void {
    const { currentPhase } = KingBattleModule.ins;
    this.netDrawBetCoin(() => {
      if (KingBattleModule.ins.currentPhase === currentPhase) KingBattleModule.ins.onCoinsDrawn();
      // The phase has changed meanwhile: only the server knows for which of the two the coins are.
      else this.getPlayerInfo();
    });
  }

  seaElectionBattle(): void {
    if (KingBattleModule.ins.seaFightsLeft <= 0) {
      App.tips.toast('已无对战次数');
      return;
    }
    this.netSeaElectionBattle(({ battleReport }) => {
      KingBattleModule.ins.onSeaFight();
      BattleRoomMgr.ins.enter(battleReport, null);
    });
  }

  @PushNetCmd(Idx.PUSH_BATTLE)
  pushBattle(side: MatchSide): void {
    KingBattleModule.ins.ownMatch.setRival(side);
  }

  @PushNetCmd(Idx.PUSH_LINEUP_UPDATE)
  pushLineupUpdate(side: MatchSide): void {
    KingBattleModule.ins.ownMatch.setRival(side);
  }

  @PushNetCmd(Idx.PUSH_BATTLE_END)
  pushBattleEnd(end: { roundResult: CurrentBattle['roundResult']; winnerId: Id }): void {
    KingBattleModule.ins.ownMatch.end(end.roundResult, end.winnerId);
  }

  @PushNetCmd(Idx.PUSH_BET)
  pushBet(): void {
    KingBattleModule.ins.askCoinsSoon();
  }

  /** This push may come every second. */
  @PushNetCmd(Idx.PUSH_BET_RATE)
  pushBetRate(): void {
    KingBattleModule.ins.askCoinsSoon();
  }

  @PushNetCmd(Idx.PUSH_BET_BATTLE_END)
  pushBetBattleEnd(): void {
    KingBattleModule.ins.askCoinsSoon();
  }

  @PushNetCmd(Idx.PUSH_BATTLE_RESULT)
  pushBattleResult(): void {
    KingBattleModule.ins.onResults();
  }

  @PushNetCmd(Idx.PUSH_KING_BATTLE_START)
  pushKingBattleStart(season: KingBattleSeason): void {
    KingBattleModule.ins.onSeasonStart(season);
  }

  /** The payout of a round; its coins are gone. */
  @PushNetCmd(Idx.PUSH_BET_REWARD)
  pushBetReward(rewards: RewardRecord[]): void {
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    KingBattleModule.ins.setCoins(0);
  }
}
