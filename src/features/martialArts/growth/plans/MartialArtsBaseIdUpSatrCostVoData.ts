import { App } from '#framework/App';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { starRows } from '../../model/cardAttrs';
import { MartialArtsCostVoData } from '../../model/MartialArtsCostVoData';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsStarConfig } from '../../model/rows/MartialArtsStarConfig';
import { MartialArtsOneKeyMgr } from '../MartialArtsOneKeyMgr';
import { type CardCost, costKeyOf, isFreeCard, matchesCost } from '../materials/cardCosts';
import { type MaterialRow, materialRows } from '../materials/MaterialRow';
import { getUpSatrMartialArtsCosts } from '../materials/materialSearch';
import { UpStarCostSelection } from '../materials/UpStarCostSelection';
import { DEFAULT_STAR, Fodder, inCostOrder, rowsBetween, type Synthesis } from './Fodder';
import { starUpFun } from './starUpFun';

const AT_MOST = '已经是最大数量';

/** How one type of cost is paid. */
export interface CostEntry {
  readonly cost: CardCost;
  /** The cards and items that are sent. */
  readonly paid: UpStarCostSelection;
  /** One for each card that the server has to make. */
  readonly composeInfo: readonly Synthesis[];
  readonly isEnough: boolean;
}

const areEnough = (entries: readonly CostEntry[]) => entries.every((entry) => entry.isEnough);
const spentOn = ({ paid, composeInfo }: CostEntry) => [paid, ...composeInfo.map(({ spent }) => spent)];

/**
 * Plans the same-name up-star: a card, and equal ones with it, gains several stars at once. Material above
 * `DEFAULT_STAR` is made on the way, by the server; here it is only worked out whether that can be done.
 */
export class MartialArtsBaseIdUpSatrCostVoData {
  readonly onlyId: number;
  readonly baseId: number;
  readonly defaultStar: number;
  finallyStar: number;
  amount = 1;
  /** The card and those that may be raised with it. */
  private readonly mainOnlyIds: number[];
  private readonly fodder: Fodder;
  private entries: CostEntry[] = [];
  /** The amount beyond which it is known not to be enough. */
  private maxNum = Infinity;

  constructor(card: MartialArtsVoData) {
    const model = MartialArtsModule.ins;
    this.onlyId = card.onlyId;
    this.baseId = card.baseId;
    this.defaultStar = card.star;
    this.finallyStar = card.star + 1;
    const equals = model
      .cardsOf(model.martialArtsOnlyIdsToBaseId(card.baseId))
      .filter(({ star }) => star === card.star);
    this.mainOnlyIds = [card, ...equals.filter((other) => other !== card)].map(({ onlyId }) => onlyId);
    this.fodder = new Fodder(card.baseId);
    this.entries = this.planFor(1);
  }

  get isEnough(): boolean {
    return areEnough(this.entries);
  }

  showCostTypes(): readonly CostEntry[] {
    return this.entries;
  }

  /** The stars that may be aimed at. */
  getMenuInfos(): number[] {
    const limit = MartialArtsOneKeyMgr.ins.maxUpstarStar();
    return starRows(this.baseId).flatMap(({ star }) => (star > this.defaultStar && star <= limit ? star : []));
  }

  setFinallyStar(star: number): void {
    this.finallyStar = star;
    this.maxNum = Infinity;
    this.adopt(1, this.planFor(1));
  }

  addAmount(): void {
    if (!this.isEnough) App.tips.toast('消耗不足');
    else if (this.amount >= this.maxNum) App.tips.toast(AT_MOST);
    else if (this.amount >= this.mainOnlyIds.length) App.tips.toast('本体不足');
    else if (!this.tryOneMore()) App.tips.toast('消耗不足');
  }

  /** Raises one card fewer. Picks by hand are lost. */
  jianAmount(): void {
    if (this.amount > 1) this.adopt(this.amount - 1, this.planFor(this.amount - 1));
  }

  maxCosts(): void {
    const before = this.amount;
    while (this.isEnough && this.amount < Math.min(this.maxNum, this.mainOnlyIds.length)) this.tryOneMore();
    if (this.amount > before) this.maxNum = this.amount;
    else App.tips.toast(AT_MOST);
  }

  selectCosts(cost: CardCost): CostEntry | undefined {
    return this.entries.find((entry) => costKeyOf(entry.cost) === costKeyOf(cost));
  }

  /** What the material window offers for a cost: what it holds, and what the plan doesn't need elsewhere. */
  getShowCosts(cost: CardCost): MaterialRow[] {
    const held = this.selectCosts(cost)?.paid ?? new UpStarCostSelection();
    const elsewhere = this.reservedBy(this.amount, this.entries).remove(held);
    const { cards, itemIds } = getUpSatrMartialArtsCosts(cost, elsewhere, true);
    const idle = cards.filter((card) => !card.isWear() && card.upgradVo.isNeverUpgrad()).map(({ onlyId }) => onlyId);
    const rows = materialRows(itemIds, idle, held);
    return cost.star > DEFAULT_STAR ? [{ kind: 'synthesis', id: 0, isSelect: true }, ...rows] : rows;
  }

  /** Pays a cost with the player's picks; what is left of a high cost is made. False leaves the plan as it was. */
  handSelectCost(cost: CardCost, pick: UpStarCostSelection): boolean {
    const index = this.entries.findIndex((entry) => costKeyOf(entry.cost) === costKeyOf(cost));
    if (index < 0) return false;
    const earlier = this.entries.slice(0, index);
    const later = this.entries.slice(index + 1);
    const reserved = this.reservedBy(this.amount, earlier);
    const picked = this.complete(cost, pick.copy(), reserved);
    if (!picked.isEnough) return false;
    const rest = cost.star > DEFAULT_STAR ? later.map((entry) => this.pay(entry.cost, reserved)) : later;
    this.entries = [...earlier, picked, ...rest];
    return true;
  }

  /** Sends the plan, or tells the player what is lacking. */
  checkTotalCosts(): boolean {
    if (!this.isEnough) {
      App.tips.toast('功法消耗不足');
      return false;
    }
    const bill = new MartialArtsCostVoData();
    if (!this.billedRows().every((row) => bill.addCosts(row.costs?.parserList, true))) return false;
    const picksOf = (passes: (cost: CardCost) => boolean) =>
      this.entries.flatMap(({ cost, paid }) => (passes(cost) ? paid.params : []));
    const param = {
      maId: this.onlyId,
      upStar: this.finallyStar,
      num: this.amount,
      costBaseIds: picksOf(({ baseId }) => !!baseId),
      typeCostIds: picksOf(({ baseId, type }) => !baseId && !!type),
      allCostIds: picksOf(({ baseId, type }) => !baseId && !type),
    };
    MartialArtsNetCmd.ins.starUpOneKey(param, starUpFun);
    return true;
  }

  /** Every row whose item costs the plan pays, as often as it does. */
  billedRows(): MartialArtsStarConfig[] {
    const own = Array.from({ length: this.amount }, () => this.rows).flat();
    return [...own, ...this.entries.flatMap(({ composeInfo }) => composeInfo.flatMap(({ los }) => los))];
  }

  private get rows(): MartialArtsStarConfig[] {
    return rowsBetween(this.baseId, this.defaultStar, this.finallyStar);
  }

  private adopt(amount: number, entries: CostEntry[]): void {
    this.amount = amount;
    this.entries = entries;
  }

  private tryOneMore(): boolean {
    const entries = this.planFor(this.amount + 1);
    if (areEnough(entries)) this.adopt(this.amount + 1, entries);
    else this.maxNum = this.amount;
    return areEnough(entries);
  }

  private planFor(amount: number): CostEntry[] {
    const reserved = this.reservedBy(amount, []);
    const costs = inCostOrder(this.rows.flatMap((row) => row.upStarCosts ?? []));
    return costs.map((cost) => this.pay({ ...cost, count: cost.count * amount }, reserved));
  }

  private reservedBy(amount: number, entries: readonly CostEntry[]): UpStarCostSelection {
    const raised = new UpStarCostSelection(this.mainOnlyIds.slice(0, amount));
    return UpStarCostSelection.union([raised, ...entries.flatMap(spentOn)]);
  }

  /** High cards are spent unasked only where the cost names their kind. */
  private pay(cost: CardCost, reserved: UpStarCostSelection): CostEntry {
    const paid = new UpStarCostSelection();
    if (cost.baseId) {
      const model = MartialArtsModule.ins;
      const copies = model.cardsOf(model.martialArtsOnlyIdsToBaseId(cost.baseId));
      const usable = copies.filter((card) => !reserved.has(card) && matchesCost(card, cost) && isFreeCard(card));
      paid.addCards(usable.slice(0, cost.count));
    } else if (cost.star <= DEFAULT_STAR) {
      paid.add(this.fodder.oneTypeCosts(cost, reserved));
    }
    return this.complete(cost, paid, reserved);
  }

  /** Makes what `paid` leaves open, as far as that can be done, and adds all of it to `reserved`. */
  private complete(cost: CardCost, paid: UpStarCostSelection, reserved: UpStarCostSelection): CostEntry {
    reserved.add(paid);
    const composeInfo: Synthesis[] = [];
    const open = cost.count - paid.size;
    while (cost.star > DEFAULT_STAR && composeInfo.length < open) {
      const made = this.fodder.syntheticConsumption(cost, reserved);
      if (!made) break;
      reserved.add(made.spent);
      composeInfo.push(made);
    }
    return { cost, paid, composeInfo, isEnough: composeInfo.length >= open };
  }
}
