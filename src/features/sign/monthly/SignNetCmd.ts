import { SingletonM } from '#framework/decorators';
import { onClaimed } from '#model/reward/onClaimed';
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
    this.netNormalSign(onClaimed(() => SignModule.ins.onNormalSign(day)));
  }

  signAgain(day: number): void {
    this.netSignAgain(
      day,
      onClaimed(() => SignModule.ins.onSignAgain(day)),
    );
  }

  drawReward(days: number): void {
    this.netDrawReward(
      days,
      onClaimed(() => SignModule.ins.onDaysReward(days)),
    );
  }

  countersign(day: number): void {
    this.netCountersign(day, ({ code, content }) => {
      if (code !== 0) return;
      SignModule.ins.onCounterSign(day);
      RewardModel.ins.writeIn(content.rewards, RewardWriteMode.TIPS);
    });
  }
}
