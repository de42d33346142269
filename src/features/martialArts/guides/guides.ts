import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import type { GuideTarget } from '#main/guides/GuideStepVo';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
import { DeployView } from '../deploy/view/DeployView';
import { MartialArtsDeplaoyScene } from '../deploy/view/MartialArtsDeplaoyScene';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL, isAssistType } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsEnterScene } from '../view/MartialArtsEnterScene';
import { MartialArtsUpgradStarScene } from '../view/MartialArtsUpgradStarScene';
import { CardGuide } from './CardGuide';

const inView = (target: (view: DeployView) => GuideTarget) => (scene: MartialArtsDeplaoyScene) => {
  const view = scene.selectedView(DeployView);
  return view && target(view);
};

/** Deploys a card of the type that the row names, or of any. */
export class MartialArtsDeployGuide extends CardGuide {
  protected override canBeDone(): unknown {
    const [type = ALL] = this.params;
    const isWanted = (card: MartialArtsVoData) => (type === ALL ? !isAssistType(card.battleType) : card.type === type);
    return MartialArtsModule.ins.cards.some(
      (card) => isWanted(card) && MartialArtsDeployMgr.ins.isAwaited(card.onlyId),
    );
  }

  override addStepRun(): void {
    const [type = ALL] = this.params;
    this.toCandidates(type);
    this.press(
      MartialArtsDeplaoyScene,
      inView((view) => view.kaPaiBtn(type)),
    );
  }

  protected toCandidates(type: string): void {
    this.toOverview(MartialArtsDeplaoyScene);
    this.press(MartialArtsEnterScene, (hub) => hub.getDeployBtn(), MartialArtsDeplaoyScene);
    this.tab(
      MartialArtsDeplaoyScene,
      isAssistType(type) ? UiId.MARTIAL_ARTS_ASSIST_DEPLOY : UiId.MARTIAL_ARTS_MAIN_DEPLOY,
    );
    this.press(
      MartialArtsDeplaoyScene,
      inView((view) => view.getTypeBtn(type)),
      this.holds(MartialArtsDeplaoyScene, (scene) => scene.selectedView(DeployView)?.checkSelectType(type)),
    );
  }
}

/** Deploys a card of the row's star, in place of the deployed one of its kind or, when the slots are full, the weakest. */
export class MartialArtsDeployReplaceGuide extends MartialArtsDeployGuide {
  protected override canBeDone(): unknown {
    return this.spare;
  }

  override addStepRun(): void {
    this.toCandidates(ALL);
    this.press(
      MartialArtsDeplaoyScene,
      inView((view) => view.minimumQualityKaPaiBtn()),
      () => !MartialArtsDeployMgr.ins.checkMainIsLimit() || this.spare?.isWearSameBaseId(),
    );
    this.press(
      MartialArtsDeplaoyScene,
      inView((view) => view.getZhidingStarKaPaiBtn(this.star)),
    );
  }

  private get star(): number {
    return Number(this.params[0] ?? 0);
  }

  /** The first spare card that the scene offers. If its kind is deployed, it comes last, and only if it is better. */
  private get spare(): MartialArtsVoData | undefined {
    const offered = MartialArtsModule.ins.cardsOf(MartialArtsDeployMgr.ins.deployMartialArtsIds(false, ALL));
    return offered.find((card) => !card.isWear() && card.star >= this.star);
  }
}

/** Leads from the slots back to the task bar. */
export class MartialArtsDeployBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(MartialArtsDeplaoyScene);
  }
}

/** Leads from a card's scene back to the task bar. */
export class MartialArtsUpgradBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(MartialArtsUpgradStarScene);
  }
}
