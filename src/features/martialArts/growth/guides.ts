import { UiId } from '#framework/UiId';
import type { GuidePanel, GuideTarget } from '#main/guides/GuideStepVo';
import type { CBasePanel } from '#ui/base/CBasePanel';
import { CardGuide, type CardTest } from '../guides/CardGuide';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsEnterScene } from '../view/MartialArtsEnterScene';
import { MartialArtsOverView } from '../view/MartialArtsOverView';
import { MartialArtsUpgradStarScene } from '../view/MartialArtsUpgradStarScene';
import { MartialArtsUpgradView } from './level/MartialArtsUpgradView';
import { MartialArtsUpStageWin } from './level/MartialArtsUpStageWin';
import { UpgradState } from './level/UpgradState';
import type { CardCost } from './materials/cardCosts';
import { checkMarCostIsEnough } from './materials/materialSearch';
import { UpStarCostSelection } from './materials/UpStarCostSelection';
import { MartialArtsUpStarCostsWin } from './materials/view/MartialArtsUpStarCostsWin';
import { MartialArtsStarView } from './star/MartialArtsStarView';

type Pick = (overview: MartialArtsOverView) => GuideTarget;

interface CardCosts {
  checkExtraCost(): boolean;
  getExtraCostBtn(): GuideTarget;
}

/** The costs can be paid without deployed cards, great arts and raised cards: no guide has a player give those away. */
function hasSpares({ onlyId }: MartialArtsVoData, costs: readonly CardCost[]): boolean {
  const raised = MartialArtsModule.ins.cards.filter((card) => !card.upgradVo.isNeverUpgrad());
  return checkMarCostIsEnough(costs, new UpStarCostSelection([onlyId, ...raised.map((card) => card.onlyId)]), true);
}

const canBreakThrough: CardTest = (card) => hasSpares(card, card.upgradVo.extraCosts());

/** Leads to a card that can be raised. */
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
    this.closeUnless(qualifies);
  }

  protected pressLevelUp(until?: GuidePanel): void {
    this.press(MartialArtsUpgradStarScene, (scene) => scene.selectedView(MartialArtsUpgradView)?.getUpgradBtn(), until);
  }

  /** Adds three steps, which begin again until every card cost of the panel is filled. */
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

/** Parameter: the level that a card is to reach, if there is one. Raising other cards first would only delay that. */
export class MartialArtsUpgradGuide extends GrowthGuide {
  override addStepRun(): void {
    const goal = Number(this.params[0]) || 0;
    const isNearer = (other: MartialArtsVoData, { level }: MartialArtsVoData) =>
      other.level > level && other.level < goal && other.upgradVo.upgradState() === UpgradState.READY;
    const canRise: CardTest = (card) =>
      (!goal || card.level < goal) &&
      card.upgradVo.checkIsCanUpLv() &&
      !MartialArtsModule.ins.cards.some((other) => isNearer(other, card));
    this.toCardTab(UiId.MARTIAL_ARTS_UPGRAD, (overview) => overview.itemOf(canRise), canRise);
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
    const canRise: CardTest = (card) => card.type === type && card.upgradVo.checkIsCanUpLv();
    this.toFilteredCard(type, (overview) => overview.itemOf(canRise), canRise);
    this.pressLevelUp();
  }
}

/** The parameter is the highest star. Where no card can get through, the nearest is led on as far as the player can pay. */
export class MartialArtsZhidingStarUpStageGuide extends GrowthGuide {
  override addStepRun(): void {
    const star = Number(this.params[0]);
    const levelsLeft = ({ level, upgradVo }: MartialArtsVoData) => (upgradVo.stageCostLo?.levelLimit ?? 0) - level;
    const isOnItsWay: CardTest = (card) =>
      card.star <= star &&
      [UpgradState.READY, UpgradState.BREAKTHROUGH].includes(card.upgradVo.upgradState()) &&
      canBreakThrough(card);
    const getsThrough: CardTest = (card) =>
      card.star <= star && card.upgradVo.checkIsCanUpLvToStage() && canBreakThrough(card);
    const waits: CardTest = (card) => getsThrough(card) && card.upgradVo.upgradState() === UpgradState.BREAKTHROUGH;
    const getsOn: CardTest = (card) =>
      card.upgradVo.upgradRed() &&
      isOnItsWay(card) &&
      !MartialArtsModule.ins.cards.some((other) => levelsLeft(other) < levelsLeft(card) && isOnItsWay(other));
    const isAny = (test: CardTest) => MartialArtsModule.ins.cards.some(test);
    this.toFilteredCard(
      ALL,
      (overview) => overview.itemOf(waits) ?? overview.itemOf(getsThrough) ?? overview.itemOf(getsOn),
      (card) => getsThrough(card) || (getsOn(card) && !isAny(getsThrough)),
    );
    this.pressLevelUp(MartialArtsUpStageWin);
    this.fillCosts(MartialArtsUpStageWin, (win) => win);
    this.press(MartialArtsUpStageWin, (win) => win.getSureBtn());
  }
}

/** The parameter is a kind, which comes before any other. */
export class MartialArtsUpStarGuide extends GrowthGuide {
  override addStepRun(): void {
    const baseId = Number(this.params[0]);
    const starView = (scene: MartialArtsUpgradStarScene) => scene.selectedView(MartialArtsStarView);
    const canRise: CardTest = (card) =>
      card.starVo.isCanUpStar(true) &&
      hasSpares(card, card.starVo.upStarCosts) &&
      card.starLo?.costs?.isEnough() !== false;
    this.toCardTab(
      UiId.MARTIAL_ARTS_UPSTAR,
      (overview) => overview.itemOf((card) => card.baseId === baseId && canRise(card)) ?? overview.itemOf(canRise),
      canRise,
    );
    this.fillCosts(MartialArtsUpgradStarScene, starView);
    this.press(MartialArtsUpgradStarScene, (scene) => starView(scene)?.getUpStarBtn());
  }
}
