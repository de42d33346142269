import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { RuneBossModule } from './RuneBossModule';
import { RuneBossScene } from './view/RuneBossScene';
import { RuneBossSelectScene } from './view/RuneBossSelectScene';

/** Leads to a rune boss that can be fought today. */
class RuneBossGuide extends GuideScript {
  protected toBoss(): void {
    this.viaGameplayList(UiId.RUNE_BOSS, RuneBossSelectScene, RuneBossScene);
    const isSelected = this.holds(RuneBossSelectScene, (scene) => scene.isSelectChallenge());
    this.press(
      RuneBossSelectScene,
      (scene) => scene.challengeItem(),
      () => isSelected() || this.checkOpen(RuneBossScene),
    );
    this.press(RuneBossSelectScene, (scene) => scene.getchallengeBtn(), RuneBossScene);
  }
}

/** Leads to the button that challenges it. */
export class RuneBossChallengeGuide extends RuneBossGuide {
  override addStepRun(): void {
    this.toBoss();
    this.press(RuneBossScene, (scene) => scene.getchallengeBtn());
  }
}

/** Leads to a reward for damage that waits. Without one, as on the next day, to the challenge that brings it. */
export class RuneBossDrawRewardGuide extends RuneBossGuide {
  protected override canBeDone(): unknown {
    return this.isRewardDue || RuneBossModule.ins.residueTimes > 0;
  }

  override addStepRun(): void {
    this.toBoss();
    this.press(RuneBossScene, (scene) => (this.isRewardDue ? scene.getRewardListItem() : scene.getchallengeBtn()));
  }

  private get isRewardDue(): boolean {
    return RuneBossModule.ins.damageRewards.due.length > 0;
  }
}
