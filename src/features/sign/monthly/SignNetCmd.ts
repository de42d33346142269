import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { SignFacade } from './SignFacade';
import { SignModule } from './SignModule';

/** What the player does with the calendar. Only a reply with code 0 reaches the model. */
@SingletonM
export class SignNetCmd extends SignFacade {
  declare static readonly ins: SignNetCmd;

  getInfo(): void {
    this.netGetInfo((info) => {
      if (info) SignModule.ins.onSignInfo(info);
    });
  }

  normalSign(day: number): void {
    this.netNormalSign((rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      // The server signs its own today, and tells of a new one before it answers.
      SignModule.ins.onNormalSign(Math.max(day, SignModule.ins.currentDay));
    });
  }

  signAgain(day: number): void {
    this.netSignAgain(day, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      SignModule.ins.onSignAgain(day);
    });
  }

  drawReward(days: number): void {
    this.netDrawReward(days, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      SignModule.ins.onDaysReward(days);
    });
  }

  countersign(day: number): void {
    this.netCountersign(day, ({ rewards }) => {
      SignModule.ins.onCounterSign(day);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }
}
