import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { FightingPlatformModuleIdx as Idx } from '#net/protocol/FightingPlatformModuleIdx';
import { FightingPlatformFacade } from './FightingPlatformFacade';
import { FightingPlatformModule } from './FightingPlatformModule';
import type { FightingPlatformPhase } from './FightingPlatformPhase';
import type { PlatformSeason } from './records';

/** Follows the contest, and sends what the player does in it: guess and worship. */
@SingletonM
export class FightingPlatformNetCmd extends FightingPlatformFacade {
  declare static readonly ins: FightingPlatformNetCmd;

  getPlayerInfo(): void {
    this.netGetPlayerInfo((info) => FightingPlatformModule.ins.setInfo(info));
  }

  getCanJoin(): void {
    this.netGetCanJoin((canJoin) => FightingPlatformModule.ins.setAdmitted(canJoin));
  }

  getCurrentBattle(): void {
    this.netGetCurrentBattle((match) => FightingPlatformModule.ins.setOwnMatch(match));
  }

  getBetInfo(): void {
    this.netGetBetInfo((guess) => FightingPlatformModule.ins.setGuess(guess));
  }

  bet(targetId: Id, amount: number): void {
    this.netBet(targetId, amount, () => FightingPlatformModule.ins.onGuessed(targetId, amount));
  }

  /** Asks for the coins of a guess. */
  drawBetCoin(phase: FightingPlatformPhase): void {
    this.netDrawBetCoin(() => {
      FightingPlatformModule.ins.onCoinsDrawn(phase);
      FightingPlatformModule.ins.fetch();
    });
  }

  getRaces(firstRound: FightingPlatformPhase, group: number, isFormer: boolean): void {
    const send = isFormer ? this.netGetFormerRaces : this.netGetRaces;
    send(firstRound.name, group, (matches) => FightingPlatformModule.ins.setRaces(matches, isFormer));
  }

  getPlayerFightRecord(): void {
    this.netGetOwnRecords((records) => FightingPlatformModule.ins.setOwnRecords(records));
  }

  getBetRecord(): void {
    this.netGetGuessRecords((records) => FightingPlatformModule.ins.setGuessRecords(records));
  }

  worship(targetId: Id): void {
    this.netWorship(targetId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FightingPlatformModule.ins.onWorshipped(targetId);
    });
  }

  getPreTop(): void {
    this.netGetPreTop((list) => FightingPlatformModule.ins.setFormerBest(list));
  }

  /** Coins were paid. */
  @PushNetCmd(Idx.PUSH_BET)
  pushBet(): void {
    FightingPlatformModule.ins.fetch();
  }

  @PushNetCmd(Idx.PUSH_BATTLE_END)
  pushBattleEnd(): void {
    FightingPlatformModule.ins.onOwnMatchChanged();
  }

  /** The opponent has changed the lineup. */
  @PushNetCmd(Idx.PUSH_LINEUP_UPDATE)
  pushLineupUpdate(): void {
    FightingPlatformModule.ins.onOwnMatchChanged();
  }

  @PushNetCmd(Idx.PUSH_BATTLE_RESULT)
  pushBattleResult(): void {
    FightingPlatformModule.ins.onOwnMatchChanged();
    // The player's places have changed, too.
    FightingPlatformModule.ins.fetch();
  }

  @PushNetCmd(Idx.PUSH_KING_BATTLE_START)
  pushSeasonStart(season: PlatformSeason): void {
    FightingPlatformModule.ins.onSeasonStart(season);
  }

  @PushNetCmd(Idx.PUSH_BET_DEPLOY_CHANGE)
  pushBetDeployChange(): void {
    FightingPlatformModule.ins.onCandidatesChanged();
  }
}
