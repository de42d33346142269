import { App } from '#framework/App';
import { AccountModule } from '#login/account/AccountModule';
import type { RewardLike } from '#model/cell/RewardCell';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import { BattleRoomMgr } from '../room/BattleRoomMgr';
import { CommonResultConfig } from './CommonResultConfig';
import { AutoBattleResultWin } from './view/AutoBattleResultWin';

/** For battles that continue level by level in the background. One summary shows the rewards of the whole series. */
export abstract class ContinueAttackResultConfig extends CommonResultConfig {
  private _rewardList: RewardRecord[] = [];

  /** Tells whether another battle can start. It must always answer, also after a refused request. */
  protected abstract checkContinue(answer: (canGoOn: boolean) => void): void;

  /** Starts the next battle. If it is refused, the series ends with its summary. */
  protected abstract attackBoss(onRefused: () => void): void;

  abstract getTitleTF(): string;

  /** Text of the summary's button that opens the feature. Without a text there is no button. */
  abstract gotoBtnTF(): string;

  abstract gotoBtnFunc(): void;

  /** Returns the collected rewards only once. */
  override getRewardList(): readonly RewardLike[] {
    const gathered = this.takeGathered();
    return gathered.length > 0 ? RewardModel.ins.mergeReward(gathered) : super.getRewardList();
  }

  protected override openResult(isWin: boolean): void {
    this.followLine(false);
    const room = this.findRoom();
    if (room) this.gather(this.wonRewards);
    if (!room?.isBackOut) {
      this.param?.reset();
      super.openResult(isWin);
    } else if (isWin) {
      room.data.end();
      this.goOn();
    } else this.openSummary();
  }

  /** Starts the next battle of the series, or shows its summary. */
  protected goOn(): void {
    this.followLine(true);
    this.checkContinue((canGoOn) => (canGoOn ? this.attackBoss(this.cutSeries) : this.openSummary()));
  }

  protected findRoom(): BaseBattleScene | undefined {
    const room = BattleRoomMgr.ins.getBattleRoom(this.battleType);
    if (!room) App.log.warn('找不到房间，不懂是不是出BUG了，那不管怎么样就没有自动了');
    return room;
  }

  protected gather(rewards: readonly RewardRecord[] | null | undefined): void {
    this._rewardList.push(...(rewards ?? []));
  }

  /** Returns the collected rewards and removes them here. */
  protected takeGathered(): RewardRecord[] {
    return this._rewardList.splice(0);
  }

  protected openSummary(): void {
    this.followLine(false);
    AutoBattleResultWin.openUI(this, () => this.param?.reset());
  }

  private readonly cutSeries = (): void => {
    if (!BattleRoomMgr.ins.isRunning(this.battleType)) this.openSummary();
  };

  /** Ends the series after a lost connection, as the reply with the next battle may have been lost with it. */
  private followLine(isFollowed: boolean): void {
    const { ins, RE_LOGIN } = AccountModule;
    if (isFollowed) ins.on(RE_LOGIN, this, this.cutSeries);
    else ins.off(RE_LOGIN, this, this.cutSeries);
  }
}
