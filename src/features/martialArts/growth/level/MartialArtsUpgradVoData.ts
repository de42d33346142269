import { App } from '#framework/App';
import { type AttrChange, attrChanges } from '#model/attribute/attrChanges';
import { CostSOs } from '#model/reward/CostSOs';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { MartialArtsLevelCostConfigLO } from '#tables/martialArts/MartialArtsLevelCostConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { filterBaseAttrs, sumsOf, upStageAttrs } from '../../model/cardAttrs';
import { MartialArtsCostVoData } from '../../model/MartialArtsCostVoData';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { CardCost } from '../materials/cardCosts';
import { checkMarCostIsEnough } from '../materials/materialSearch';
import { UpStarCostSelection } from '../materials/UpStarCostSelection';
import { UpgradState } from './UpgradState';

export interface LevelStep {
  readonly costs: CostSOs | undefined;
  /** The level to which the step leads. */
  readonly level: number;
}

export function checkCostIsEnough(costs: CostSOs | undefined, notify = false): boolean {
  return costs?.isEnough(notify) ?? true;
}

/** What the other cards have to reach before the best may go on. */
export function levelCapText(): string {
  const model = MartialArtsModule.ins;
  return `需要至少${model.rangNum() === 1 ? 2 : model.rangNum()}张功法达到${model.martialArtsLevel()}级`;
}

/** The rules of a card's level and stage. Its star, its stage, the other cards and the tables each bound the level. */
export class MartialArtsUpgradVoData {
  constructor(readonly vo: MartialArtsVoData) {}

  get levelCostLo() {
    return MartialArtsLevelCostConfigLO.get(this.vo.level);
  }

  get stageCostLo() {
    return MartialArtsStageCostConfigLO.get(this.vo.stage);
  }

  /** The highest level of its star. */
  get starLevel(): number {
    return this.vo.starLo?.maxLevel ?? 0;
  }

  get isLevelLimit(): boolean {
    return this.vo.level >= (this.maxLevelLo()?.id ?? 0);
  }

  get isStageLimit(): boolean {
    return this.vo.stage >= (this.maxStageLo()?.id ?? 0);
  }

  /** The stage that holds the levels of its highest star. */
  maxStageLo() {
    const stages = MartialArtsStageCostConfigLO.getAll();
    const { topLevel } = this;
    return stages.find(({ levelLimit }) => levelLimit >= topLevel) ?? stages.at(-1);
  }

  maxLevelLo() {
    const level = Math.min(this.topLevel, this.maxStageLo()?.levelLimit ?? 0);
    return MartialArtsLevelCostConfigLO.get(level) ?? MartialArtsLevelCostConfigLO.getLast();
  }

  minLevelLo() {
    return MartialArtsLevelCostConfigLO.getAll()[0];
  }

  isNeverUpgrad(): boolean {
    return this.vo.level <= (this.minLevelLo()?.id ?? 1);
  }

  upgradState(): UpgradState {
    const { level } = this.vo;
    if (level >= this.stageLevel) return this.isStageLimit ? UpgradState.FULL : UpgradState.BREAKTHROUGH;
    if (this.isLevelLimit) return UpgradState.FULL;
    if (level >= MartialArtsModule.ins.martialArtsLevel()) return UpgradState.CAPPED;
    return level >= this.starLevel && !this.vo.starVo.isStarLimit ? UpgradState.NEEDS_STARS : UpgradState.READY;
  }

  /** Whether a jump may end there. Only single steps reach the cap that the other cards set. */
  canJumpTo(target: number): boolean {
    return (
      target < MartialArtsModule.ins.martialArtsLevel() &&
      target <= Math.min(this.starLevel, this.stageLevel) &&
      MartialArtsLevelCostConfigLO.has(target)
    );
  }

  upgradCosts(target: number): CostSOs | undefined {
    const { level } = this.vo;
    if (target <= level + 1) return target > level ? this.levelCostLo?.costItems : undefined;
    const steps = Array.from({ length: target - level }, (_, i) => MartialArtsLevelCostConfigLO.get(level + i));
    return new CostSOs(MartialArtsUtil.mergeReward(steps.flatMap((row) => row?.costItems?.list ?? [])));
  }

  /** What one tap buys: as much as can be paid, a fixed jump, or else one level. */
  levelCost(): LevelStep | undefined {
    if (this.isLevelLimit) return undefined;
    const { level } = this.vo;
    const target = MartialArtsModule.ins.onekeyUpgradIsOpen() ? this.affordableLevel() : this.affordableJump();
    if (target > level) return { costs: this.upgradCosts(target), level: target };
    const isHeld = level === Math.min(this.starLevel, this.stageLevel);
    return { costs: this.levelCostLo?.costItems, level: isHeld ? level : level + 1 };
  }

  /** What the level button does. A breakthrough is the view's to offer. */
  upgradClick(offerBreakthrough: (onlyId: number) => void): void {
    const state = this.upgradState();
    if (state === UpgradState.CAPPED) App.tips.toast(levelCapText());
    else if (state === UpgradState.BREAKTHROUGH) offerBreakthrough(this.vo.onlyId);
    else if (state === UpgradState.READY) this.levelUp();
  }

  /** The cards that the next breakthrough takes. */
  extraCosts(): CardCost[] {
    const costs: CardCost[] = [];
    this.stageCostLo?.starCosts?.forEach((star, count) => {
      costs.push({ star: Number(star), baseId: 0, type: '', count });
    });
    return costs;
  }

  /** Whether the breakthrough can be paid; with `onlySpare`, by cards that nobody will miss. */
  isCanUpStge(onlySpare = false): boolean {
    return (
      checkCostIsEnough(this.stageCostLo?.costItems) &&
      checkMarCostIsEnough(this.extraCosts(), new UpStarCostSelection([this.vo.onlyId]), onlySpare)
    );
  }

  /** Its base attributes now and at this level and stage. Below the together level a level adds nothing. */
  attrsUpTo(level: number, stage: number): AttrChange[] {
    const { vo } = this;
    const later = vo.showTotalAttrs(vo.getPersonAttr(Math.max(level, vo.effectiveLevel), stage));
    return attrChanges(vo.roleShowAttrs().baseAttrs, filterBaseAttrs(sumsOf(later)));
  }

  /** What the next breakthrough changes. */
  upStageAttrsCom(): AttrChange[] {
    return stageChanges(this.vo.stage);
  }

  /** What the last one has changed. */
  upStageSuccessAttrs(): AttrChange[] {
    return stageChanges(this.vo.stage - 1);
  }

  /** What a reset to the first level gives back. */
  backRewards(): RewardRecord[] {
    if (this.isNeverUpgrad()) return [];
    const paid = [this.levelCostLo?.resetCostItems, ...this.passedStages().map((row) => row.costItems)];
    return RewardModel.ins.mergeReward(paid.flatMap((costs) => costs?.list ?? []));
  }

  /** Whether breakthroughs have taken cards. No reset gives them back. */
  hasSpentCards(): boolean {
    return this.passedStages().some(({ starCosts }) => !!starCosts);
  }

  upgradRed(): boolean {
    if (this.upgradState() === UpgradState.BREAKTHROUGH) return this.isCanUpStge(true);
    return !!this.levelCostLo?.costItems && this.checkIsCanUpLv();
  }

  checkIsCanUpLv(): boolean {
    return this.upgradState() === UpgradState.READY && checkCostIsEnough(this.levelCostLo?.costItems);
  }

  /** All levels of its stage can be paid, and then the breakthrough. */
  checkIsCanUpLvToStage(): boolean {
    return (
      !this.isStageLimit &&
      this.isCanUpStge() &&
      this.canJumpTo(this.stageLevel) &&
      checkCostIsEnough(this.upgradCosts(this.stageLevel))
    );
  }

  private passedStages() {
    return MartialArtsStageCostConfigLO.getAll().filter(({ id }) => id < this.vo.stage);
  }

  private get stageLevel(): number {
    return this.stageCostLo?.levelLimit ?? 0;
  }

  private get topLevel(): number {
    return this.vo.starVo.maxStarLo?.maxLevel ?? 0;
  }

  private affordableLevel(): number {
    const cap = MartialArtsModule.ins.martialArtsLevel();
    const top = Math.min(this.starLevel, this.stageLevel, cap, this.maxLevelLo()?.id ?? 0);
    const bill = new MartialArtsCostVoData();
    let { level } = this.vo;
    for (; level < top; level++) {
      const row = MartialArtsLevelCostConfigLO.get(level);
      if (!row || !bill.addCosts(row.costItems?.parserList)) break;
    }
    return level;
  }

  private affordableJump(): number {
    const { level } = this.vo;
    const fits = (jump: number) =>
      jump !== 1 && this.canJumpTo(level + jump) && checkCostIsEnough(this.upgradCosts(level + jump));
    return level + (MartialArtsValueConfigLO.UPGRAD_AMOUNT?.find(fits) ?? 0);
  }

  private levelUp(): void {
    const { onlyId, level } = this.vo;
    const step = this.levelCost();
    if (!step || !checkCostIsEnough(step.costs, true)) return;
    if (MartialArtsModule.ins.onekeyUpgradIsOpen()) MartialArtsNetCmd.ins.upTop(onlyId);
    else MartialArtsNetCmd.ins.levelUp(onlyId, Math.max(1, step.level - level));
  }
}

/** The level limit and the attributes of a stage beside those of the next. */
function stageChanges(stage: number): AttrChange[] {
  const now = MartialArtsStageCostConfigLO.get(stage);
  const next = MartialArtsStageCostConfigLO.get(stage + 1) ?? now;
  return [
    { name: '等级上限', now: `${now?.levelLimit ?? 0}`, next: `${next?.levelLimit ?? 0}` },
    ...attrChanges(upStageAttrs(stage), upStageAttrs(stage + 1)),
  ];
}
