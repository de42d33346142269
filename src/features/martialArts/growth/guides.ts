import { UiId } from '#framework/UiId';
import type { GuidePanel, GuideTarget } from '#main/guides/GuideStepVo';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import type { CBasePanel } from '#ui/base/CBasePanel';
import { CardGuide } from '../guides/CardGuide';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsEnterScene } from '../view/MartialArtsEnterScene';
import { MartialArtsOverView } from '../view/MartialArtsOverView';
import { MartialArtsUpgradStarScene } from '../view/MartialArtsUpgradStarScene';
import { MartialArtsUpgradView } from './level/MartialArtsUpgradView';
import { MartialArtsUpStageWin } from './level/MartialArtsUpStageWin';
import { MartialArtsSelectMgr } from './MartialArtsSelectMgr';
import { MartialArtsUpStarCostsWin } from './materials/view/MartialArtsUpStarCostsWin';
import { MartialArtsStarView } from './star/MartialArtsStarView';

type CardTest = (card: MartialArtsVoData) => boolean;
type Pick = (overview: MartialArtsOverView) => GuideTarget;

interface CardCosts {
  checkExtraCost(): boolean;
  getExtraCostBtn(): GuideTarget;
}

/** To a card that can be raised. */
class GrowthGuide extends CardGuide {
  /** Like `toCardTab` to the level tab, through one filter of the overview. */
  protected toFilteredCard(type: string, pick: Pick, qualifies: CardTest): void {
    const scene = MartialArtsUpgradStarScene;
    const inOverview = (find: Pick) => (hub: MartialArtsEnterScene) => {
      const overview = hub.selectedView(MartialArtsOverView);
      return overview && find(overview);
    };
    const isFiltered = this.holds(MartialArtsEnterScene, (hub) =>
      hub.selectedView(MartialArtsOverView)?.checkSelectType(type),
    );
    this.toOverview(scene);
    this.press(
      MartialArtsEnterScene,
      inOverview((overview) => overview.getTypeBtn(type)),
      () => isFiltered() || this.checkOpen(scene),
    );
    this.press(MartialArtsEnterScene, inOverview(pick), scene);
    this.tab(scene, UiId.MARTIAL_ARTS_UPGRAD);
    this.close(scene, () => {
      const card = MartialArtsSelectMgr.ins.selectMartialArtsVo();
      return !!card && qualifies(card);
    });
  }

  protected pressLevelUp(until?: GuidePanel): void {
    this.press(MartialArtsUpgradStarScene, (scene) => scene.selectedView(MartialArtsUpgradView)?.getUpgradBtn(), until);
  }

  /** Three steps, over again until every card cost of the panel is filled. */
  protected fillCosts<T extends CBasePanel>(panel: GuidePanel<T>, costsOf: (panel: T) => CardCosts | undefined): void {
    const picker = MartialArtsUpStarCostsWin;
    const isFilled = this.holds(panel, (shown) => costsOf(shown)?.checkExtraCost());
    const hasEnough = this.holds(picker, (win) => win.checkExtraCost());
    this.press(
      panel,
      (shown) => costsOf(shown)?.getExtraCostBtn(),
      () => isFilled() || this.checkOpen(picker),
    );
    this.press(
      picker,
      (win) => win.getCostBtn(),
      () => isFilled() || hasEnough(),
    );
    this.press(
      picker,
      (win) => win.getSureBtn(),
      () => !this.checkOpen(picker),
    );
  }
}

/** The parameter is a level that the card must be below, if there is one. */
export class MartialArtsUpgradGuide extends GrowthGuide {
  override addStepRun(): void {
    const maxLevel = Number(this.params[0]) || Infinity;
    this.toCardTab(
      UiId.MARTIAL_ARTS_UPGRAD,
      (overview) => overview.getLevelParItem(maxLevel),
      (card) => card.level < maxLevel && card.upgradVo.checkIsCanUpLv(),
    );
    this.pressLevelUp();
  }
}

/** The parameter is the least star. */
export class MartialArtsZhidingStarUpgradGuide extends GrowthGuide {
  override addStepRun(): void {
    const star = Number(this.params[0]);
    this.toCardTab(
      UiId.MARTIAL_ARTS_UPGRAD,
      (overview) => overview.getZhidingStarKaPaiItem(star),
      (card) => card.star >= star && card.upgradVo.checkIsCanUpLv(),
    );
    this.pressLevelUp();
  }
}

/** The parameter is a type. */
export class MartialArtsZhidingTypeUpgradGuide extends GrowthGuide {
  override addStepRun(): void {
    const [type = ALL] = this.params;
    this.toFilteredCard(
      type,
      (overview) => overview.getTypeKaPaiItem(type),
      (card) => card.type === type && card.upgradVo.checkIsCanUpLv(),
    );
    this.pressLevelUp();
  }
}

/** The parameter is the highest star. Where no card can get through, one is led on as far as the player can pay. */
export class MartialArtsZhidingStarUpStageGuide extends GrowthGuide {
  override addStepRun(): void {
    const star = Number(this.params[0]);
    const getsThrough: CardTest = (card) => card.star <= star && card.upgradVo.checkIsCanUpLvToStage();
    const getsOn: CardTest = (card) => card.star <= star && card.upgradVo.upgradRed();
    const isAny = (test: CardTest) => MartialArtsModule.ins.cards.some(test);
    this.restUntil(() => isAny(getsOn));
    this.toFilteredCard(
      ALL,
      (overview) => overview.getCanUpStageKaPaiItem(star) ?? overview.itemOf(getsOn),
      (card) => getsThrough(card) || (getsOn(card) && !isAny(getsThrough)),
    );
    this.pressLevelUp(MartialArtsUpStageWin);
    this.fillCosts(MartialArtsUpStageWin, (win) => win);
    this.press(MartialArtsUpStageWin, (win) => win.getSureBtn());
  }

  override registerEvent(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.checkRun);
  }
}

/** The parameter is a kind. */
export class MartialArtsUpStarGuide extends GrowthGuide {
  override addStepRun(): void {
    const starView = (scene: MartialArtsUpgradStarScene) => scene.selectedView(MartialArtsStarView);
    this.toCardTab(
      UiId.MARTIAL_ARTS_UPSTAR,
      (overview) => overview.getKaPaiItemToBaseId(Number(this.params[0])),
      (card) => card.starVo.isCanUpStar(),
    );
    this.fillCosts(MartialArtsUpgradStarScene, starView);
    this.press(MartialArtsUpgradStarScene, (scene) => starView(scene)?.getUpStarBtn());
  }
}
