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
    this.netGetInfo(({ code, content }) => {
      if (code === 0 && content) SignModule.ins.onSignInfo(content);
    });
  }

  normalSign(day: number): void {
    this.netNormalSign(({ code, content }) => {
      if (code !== 0) return;
      SignModule.ins.onNormalSign(day);
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
    });
  }

  signAgain(day: number): void {
    this.netSignAgain(day, ({ code, content }) => {
      if (code !== 0) return;
      SignModule.ins.onSignAgain(day);
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
    });
  }

  drawReward(days: number): void {
    this.netDrawReward(days, ({ code, content }) => {
      if (code !== 0) return;
      SignModule.ins.onDaysReward(days);
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
    });
  }

  countersign(day: number): void {
    this.netCountersign(day, ({ code, content }) => {
      if (code !== 0) return;
      SignModule.ins.onCounterSign(day);
      RewardModel.ins.writeIn(content.rewards, RewardWriteMode.TIPS);
    });
  }
}
