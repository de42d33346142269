import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { ImmortalDetailScene } from './detail/ImmortalDetailScene';
import { ImmortalModule } from './ImmortalModule';
import type { ImmortalVoData } from './ImmortalVoData';
import { ImmortalListView } from './roster/ImmortalListView';

/** Leads to the immortal that the task names. */
class ImmortalGuide extends GuideScript {
  protected get immortal(): ImmortalVoData | undefined {
    return ImmortalModule.ins.getImmortalById(Number(this.params[0]));
  }

  /** Leads to the immortal that the row's parameter names, out of another one's scene if need be. */
  protected toDetail(): void {
    const id = () => Number(this.params[0]);
    this.viaCultivation(UiId.IMMORTAL, ImmortalListView, ImmortalDetailScene);
    this.press(ImmortalListView, (roster) => roster.getImmortalBtn(id()), ImmortalDetailScene);
    this.close(
      ImmortalDetailScene,
      this.holds(ImmortalDetailScene, (scene) => scene.checkIsNeedImmortal(id())),
    );
  }
}

/** Invites an immortal. */
export class ImmortalInviteGuide extends ImmortalGuide {
  protected override canBeDone(): unknown {
    return !this.immortal?.isUnlock && this.immortal?.isCanUnlock;
  }

  override addStepRun(): void {
    this.toDetail();
    this.press(ImmortalDetailScene, (scene) => scene.getUnlockBtn());
  }
}

/** Gives an immortal a present. */
export class ImmortalSendGiftGuide extends ImmortalGuide {
  protected override canBeDone(): unknown {
    const { immortal } = this;
    return immortal?.isUnlock && !immortal.isLvLimit && immortal.sendGiftCost.some((gift) => gift.checkCost());
  }

  override addStepRun(): void {
    this.toDetail();
    this.press(
      ImmortalDetailScene,
      (scene) => scene.getCostItem(),
      this.holds(ImmortalDetailScene, (scene) => scene.checkSelectCostIsEnough()),
    );
    this.press(ImmortalDetailScene, (scene) => scene.getManageBtn());
  }
}
