import { SingletonM } from '#framework/decorators';
import type { WingLevel } from './records';
import { WingFacade } from './WingFacade';
import { WingModule } from './WingModule';
import { WingState } from './WingState';

type Risen = { infoVo: WingLevel; activityExp?: number[] | null };

/** One step of the automatic level-up. `next` starts the following one, when the caller has shown this. */
type OnStep = (gain: number, goesOn: boolean, next?: () => void) => void;

/** What the player does with the wing. Only a good reply reaches the model. */
@SingletonM
export class WingNetCmd extends WingFacade {
  declare static readonly ins: WingNetCmd;

  /** The automatic level-up runs while this is set. */
  isUpping = false;
  /** An activity has raised the gain of the last level-up. */
  isTrike = false;

  wingUpLv(times: number, onGain: (gain: number) => void): void {
    this.netWingUpLv(times, (risen) => {
      if (!risen) return;
      this.takeLevel(risen, onGain);
      // The same button raises the stage now.
      if (WingModule.ins.checkState() === WingState.STAGE_UP) this.spending.holdUntilSeen();
    });
  }

  /** The experience gained; 0 after a refusal. */
  async wingUpLvPromise(times: number): Promise<number> {
    return new Promise((resolve) => {
      const gainNothing = () => resolve(0);
      const onDone = (risen?: Risen) => (risen ? this.takeLevel(risen, resolve) : gainNothing());
      if (!this.netWingUpLv(times, onDone, gainNothing)) gainNothing();
    });
  }

  /** Feeds one at a time until the food is gone, a request is refused, or a stage has to be paid for. */
  async autoUpLv(onStep: OnStep): Promise<void> {
    const wing = WingModule.ins;
    const isFull = wing.getNextStageLevel() === 0 && wing.getCurExp() >= wing.tolExp;
    const mayFeed = this.isUpping && wing.checkUpLvCondition() && !(isFull && wing.stageLo?.costs);
    const gain = mayFeed ? await this.wingUpLvPromise(1) : 0;
    if (mayFeed && isFull) return;
    if (gain > 0) {
      onStep(gain, true, () => this.isUpping && void this.autoUpLv(onStep));
      return;
    }
    onStep(0, false);
    this.isUpping = false;
  }

  wingUpStage(onDone?: () => void): void {
    this.netWingUpStage((risen) => {
      if (!risen) return;
      WingModule.ins.upStageS2C(risen.infoVo);
      this.spending.holdUntilSeen();
      onDone?.();
    });
  }

  unlockSkin(skinId: number): void {
    this.netUnlockSkin(skinId, () => WingModule.ins.unlockSkinS2C(skinId));
  }

  levelUpSkin(skinId: number): void {
    this.netLevelUpSkin(skinId, () => {
      WingModule.ins.levelUpSkinS2C(skinId);
      this.spending.holdUntilSeen();
    });
  }

  wearSkin(skinId: number): void {
    this.netWearSkin(skinId, () => WingModule.ins.wearSkinS2C(skinId));
  }

  imbue(type: number): void {
    this.netImbue(type);
  }

  oneKeyImbue(): void {
    this.netOneKeyImbue();
  }

  private takeLevel({ infoVo, activityExp }: Risen, onGain: (gain: number) => void): void {
    this.isTrike = activityExp?.some((factor) => factor > 1) ?? false;
    WingModule.ins.upgradeS2C(infoVo, onGain);
  }
}
