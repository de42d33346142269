import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { CostSO } from '#model/reward/CostSO';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { GemstoneCompsiteMgr, typesOf } from '../compose/GemstoneCompsiteMgr';
import { GEMSTONE_OTHER_PRE_LEVEL_NUM } from '../compose/outcomes';
import { GemstoneModule } from '../model/GemstoneModule';
import type { GemstoneVoData } from '../model/GemstoneVoData';
import { fullNameOf, type GemLevel, levelBelow } from '../model/gemRows';
import { EquipGemstoneModel } from './EquipGemstoneModel';
import { EquipGemstoneNetCmd } from './EquipGemstoneNetCmd';

export enum CompsiteState {
  FROM_ITEMS = 1,
  DOUBLE_ATTR = 2,
  LEVEL_UP = 3,
}

/** What lies in one of the three cells of a recipe. */
export interface CompositeInput {
  readonly name: string;
  readonly icon: string;
  readonly quality: number;
  readonly needed: number;
  readonly owned: number;
  readonly isEnough: boolean;
}

const CELLS = 3;
const ICON_SIZE = 100;
const NOTHING_NEEDED: CompositeInput = { name: '', icon: '', quality: 0, needed: 0, owned: 0, isEnough: true };

/** The three cells of the compose tab: what lies in them, and whether that is enough. */
@SingletonM
export class EquipGemstoneCompositeMgr {
  declare static readonly ins: EquipGemstoneCompositeMgr;

  /** The `onlyId` of what the player has put into the first two cells. Either takes either type. */
  private compsiteVo: (string | undefined)[] = [];

  clearCompsite(): void {
    this.compsiteVo = [];
  }

  addCompsite(cell: number, onlyId: string): void {
    this.compsiteVo[cell] = onlyId;
  }

  /** The first free pair that adds up, or none. */
  getOneKeyPutIds(recipe: GemLevel): string[] {
    return [...(GemstoneCompsiteMgr.ins.getOneKeyCosts(recipe)?.values() ?? [])];
  }

  /** The cells fill themselves, unless the gem has two attributes. */
  isDefaultPush({ baseId }: GemLevel): boolean {
    return !GemstoneConfigLO.get(baseId)?.isDoubleAttr;
  }

  getCompsiteState(recipe: GemLevel): CompsiteState {
    if (recipe.level === 1) return CompsiteState.FROM_ITEMS;
    return this.isDefaultPush(recipe) ? CompsiteState.LEVEL_UP : CompsiteState.DOUBLE_ATTR;
  }

  /** Whether the other of the first two cells holds a gem. */
  isPutOne(cell: number): boolean {
    return !!this.gemBeside(cell);
  }

  /** Every lower gem of the two types, the highest first. */
  getDoubleGemComp(recipe: GemLevel): GemstoneVoData[] {
    return candidates(recipe, new Map());
  }

  /** The gem that completes the one in the other cell. */
  getDoubleGemCompOther(cell: number, recipe: GemLevel): GemstoneVoData[] {
    const other = this.gemBeside(cell);
    return other ? candidates(recipe, new Map([[other.gemstoneType, other.onlyId]])) : [];
  }

  candidatesOf(cell: number, recipe: GemLevel): GemstoneVoData[] {
    return this.isPutOne(cell) ? this.getDoubleGemCompOther(cell, recipe) : this.getDoubleGemComp(recipe);
  }

  /** One for each cell; none for a cell that waits for the player. */
  inputsOf(recipe: GemLevel, count: number): (CompositeInput | undefined)[] {
    if (this.isDefaultPush(recipe)) return Array(CELLS).fill(this.thirdOf(recipe, count));
    const gems = [this.gemIn(0), this.gemIn(1)].map(
      (gem) => gem && gemInput(gem.levelLo, gem.residueCount, count, count),
    );
    return [...gems, itemInput(recipe.costItems?.item1st, count, 1)];
  }

  compose(recipe: GemLevel, count: number): void {
    const state = this.getCompsiteState(recipe);
    const rules = GemstoneCompsiteMgr.ins;
    const net = EquipGemstoneNetCmd.ins;
    const isFilled = this.inputsOf(recipe, count).every((input) => input?.isEnough);
    const pair = rules.pairIds(recipe, this.compsiteVo);
    const lower = rules.lowerStack(recipe);
    if (isFilled && state === CompsiteState.FROM_ITEMS) net.synthesis(recipe.baseId, count);
    else if (isFilled && state === CompsiteState.LEVEL_UP && lower) net.levelUp(lower.id, count, recipe);
    else if (isFilled && pair) net.doubleAttrSynthesis(recipe.baseId, pair);
    else App.tips.toast('材料不足');
  }

  /** Whether one gem of this recipe can be made now. */
  checkRed(recipe: GemLevel): boolean {
    if (this.isDefaultPush(recipe)) return GemstoneConfigLO.has(recipe.baseId) && this.thirdOf(recipe, 1).isEnough;
    return this.getOneKeyPutIds(recipe).length > 0 && itemInput(recipe.costItems?.item1st, 1, 1).isEnough;
  }

  updateRed(): void {
    const isOpen = EquipGemstoneModel.ins.isOpen() && ConditionMgr.checkConditionByUiId(UiId.GEMSTONE_COMPOSITE);
    const isOn = isOpen && GemstoneLevelConfigLO.getAll().some((recipe) => this.checkRed(recipe));
    RedPointMgr.ins.updateRedPoint(RedPointId.GEMSTONE_COMPOSITE, isOn);
  }

  private gemIn(cell: number): GemstoneVoData | undefined {
    return GemstoneModule.ins.stock.gemstoneVoToOnlyId(this.compsiteVo[cell]);
  }

  private gemBeside(cell: number): GemstoneVoData | undefined {
    return this.gemIn(cell === 0 ? 1 : 0);
  }

  /** Cells that fill themselves share the cost evenly. */
  private thirdOf(recipe: GemLevel, count: number): CompositeInput {
    if (recipe.level === 1) return itemInput(GemstoneConfigLO.get(recipe.baseId)?.costItems?.item1st, count, CELLS);
    const owned = GemstoneCompsiteMgr.ins.lowerStack(recipe)?.residueCount ?? 0;
    return gemInput(levelBelow(recipe), owned, count, count * GEMSTONE_OTHER_PRE_LEVEL_NUM);
  }
}

function candidates(recipe: GemLevel, chosen: Map<string, string>): GemstoneVoData[] {
  return typesOf(recipe)
    .filter((type) => !chosen.has(type))
    .flatMap((type) => GemstoneCompsiteMgr.ins.doubleAttrGemstoneCosts(recipe, type, chosen).reverse());
}

function gemInput(row: GemLevel | undefined, owned: number, needed: number, neededInAll: number): CompositeInput {
  return {
    name: row ? fullNameOf(row) : '',
    icon: row?.img ?? '',
    quality: row?.quality ?? 0,
    needed,
    owned,
    isEnough: owned >= neededInAll,
  };
}

function itemInput(cost: CostSO | undefined, count: number, cells: number): CompositeInput {
  const parser = cost?.parser;
  if (!parser) return NOTHING_NEEDED;
  const owned = parser.getTotalNum();
  return {
    name: parser.getName(),
    icon: parser.getShowImg(ICON_SIZE, ICON_SIZE),
    quality: parser.quality,
    needed: Math.round((100 * cost.amount * count) / cells) / 100,
    owned,
    isEnough: owned >= cost.amount * count,
  };
}
