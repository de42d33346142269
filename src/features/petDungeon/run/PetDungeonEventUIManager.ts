import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { CommonFlyEffectData } from '#model/fly/CommonFlyEffectData';
import { FlyRewardTag } from '#model/fly/flyTypes';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { PetDungeonValueConfigLO } from '#tables/petDungeon/PetDungeonValueConfigLO';
import { PetDungeonFindBoxWIn } from '../choice/PetDungeonFindBoxWIn';
import { PetDungeonSkillChooseWin } from '../choice/PetDungeonSkillChooseWin';
import { PetDungeonMapMovementManager } from '../map/PetDungeonMapMovementManager';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import type { PetDungeonInfo } from '../records';
import { PetDungeonResultWin } from '../result/PetDungeonResultWin';
import { RunStatus } from './PetDungeonEventUpDataMgr';

/** What an event has given can be seen before the next thing comes. */
const PAUSE_MS = 200;

/** Leads through a run: how it begins, what follows an event, which choices come between, and how it ends. */
@SingletonM
export class PetDungeonEventUIManager {
  declare static readonly ins: PetDungeonEventUIManager;

  private choice: Promise<boolean> | undefined;

  private get run() {
    return PetDungeonModule.ins.run;
  }

  /** Begins a run or takes it up again. True: it can be shown. */
  async startExplore(): Promise<boolean> {
    const { run } = this;
    if (run.checkLevelStatus() === RunStatus.OVER || run.hasRewards) {
      this.selectReward();
      return false;
    }
    if (PetDungeonModule.ins.isLimit()) {
      App.tips.toast('已通关全部关卡');
      return false;
    }
    if (!run.isAlive) {
      return (PetDungeonValueConfigLO.ENTRY_COST?.isEnough(true) ?? true) && PetDungeonNetCmd.ins.entry();
    }
    return run.isFirstDayAfterSelectSkill() ? PetDungeonNetCmd.ins.nextDay() : true;
  }

  /** Goes on after an event, once the player has seen what it has given. */
  checkEventFinish(): void {
    App.timer.once(PAUSE_MS, this, this.goOn);
  }

  private goOn(): void {
    if (this.settle()) return;
    if (this.run.hasSelectExpBuff() && PetDungeonMapMovementManager.ins.mayAsk()) void this.checkIsSelectSkillOrBuff();
    PetDungeonMapMovementManager.ins.updateEventBtnState();
    if (this.run.checkLevelStatus() === RunStatus.BOSS_AHEAD) PetDungeonMapMovementManager.ins.startCheckNewEvent();
  }

  /**
   * Lets the player choose the buffs that experience has brought, one offer after the other. A second call meanwhile
   * waits for the same choice. False: there was none, or it was refused or left.
   */
  checkIsSelectSkillOrBuff(): Promise<boolean> {
    if (!this.run.hasSelectExpBuff()) return Promise.resolve(false);
    if (!this.choice) {
      const choice = this.offerBuffs();
      this.choice = choice;
      void choice.finally(() => {
        if (this.choice === choice) this.choice = undefined;
      });
    }
    return this.choice;
  }

  private async offerBuffs(): Promise<boolean> {
    while (this.run.hasSelectExpBuff()) {
      const offer = this.run.info.waitSelectBuffIds;
      const chosen = await new Promise<[number, number] | undefined>((resolve) => {
        PetDungeonSkillChooseWin.openUI(
          offer,
          false,
          (...choice) => resolve(choice),
          false,
          () => resolve(undefined),
        );
      });
      if (!chosen || !(await PetDungeonNetCmd.ins.selectBuff(...chosen))) return false;
    }
    return true;
  }

  /** A tap where no button is: a choice or request that was refused or got lost comes again. */
  retry(): void {
    if (this.run.hasSelectExpBuff()) void this.checkIsSelectSkillOrBuff();
    else this.run.currentEvent?.retry();
  }

  /** Leads out of a run that has ended, perhaps while the line was down. False: it goes on. */
  settle(): boolean {
    const { isOver } = this.run;
    if (isOver) this.selectReward();
    return isOver;
  }

  /** The run is over: the player chooses what to keep. A pet that outlives the boss without beating it has not won. */
  selectReward(isWin = this.run.isAlive): void {
    const { run } = this;
    if (run.info.pack.length > 0) {
      PetDungeonResultWin.openUI(isWin);
      return;
    }
    // Without a day there was no run, or it was settled before the line broke.
    if (run.info.days > 0) App.tips.toast('没有可选择的奖励');
    if (run.checkLevelStatus() === RunStatus.OVER) PetDungeonNetCmd.ins.selectPackReward([]);
    else PetDungeonMapMovementManager.ins.resetScene();
  }

  onRunEnded(info: Partial<PetDungeonInfo>): void {
    this.clear();
    PetDungeonModule.ins.initLoginInfo(info);
    PetDungeonMapMovementManager.ins.resetScene();
  }

  /** Lets rewards fly into the button of the pack. */
  rewardFlyPack(rewards: readonly RewardRecord[]): void {
    const from = PetDungeonMapMovementManager.ins.getDefaultFlyBox();
    if (rewards.length === 0 || !from) return;
    const flying = rewards.map((reward) => ({ ...reward, meta: FlyRewardTag.__PET_DUNGEON_FLY_REWARD_TAG }));
    void CommonFlyEffect.Play(CommonFlyEffectData.create(flying, from));
  }

  /** Ends all that waits for the old data: some of the windows have no other way out. */
  clear(): void {
    App.timer.clearAll(this);
    this.choice = undefined;
    for (const window of [PetDungeonSkillChooseWin, PetDungeonFindBoxWIn, PetDungeonResultWin]) {
      window.closeUI();
    }
    this.run.clearData();
  }

  /** Called when the season has ended. */
  resetActivity(): void {
    this.clear();
    PetDungeonMapMovementManager.ins.closeScene();
  }
}
