import { artsStarLo } from '../../model/cardAttrs';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsStarConfig } from '../../model/rows/MartialArtsStarConfig';
import { CardPool } from '../materials/CardPool';
import { type CardCost, isFreeCard, martialArtsUpStarCostNum, mergeCosts, sortedBy } from '../materials/cardCosts';
import { ReplacementItems } from '../materials/ReplacementItems';
import { UpStarCostSelection } from '../materials/UpStarCostSelection';

/** Material of this star is spent as it is; higher material is made of it. */
export const DEFAULT_STAR = 5;

/** Named kinds first, then types, then the rest; each from the highest star down. */
export function inCostOrder(costs: readonly CardCost[]): CardCost[] {
  return sortedBy(mergeCosts(costs), ({ baseId, type, star }) => (baseId ? 0 : 1e6) + (type ? 0 : 1e3) - star);
}

/** The rows that lead from one star to another, the highest first. */
export function rowsBetween(baseId: number, fromStar: number, toStar: number): MartialArtsStarConfig[] {
  const row = toStar > fromStar && artsStarLo(baseId, toStar - 1);
  return row ? [row, ...rowsBetween(baseId, fromStar, toStar - 1)] : [];
}

/** The making of one card of a high star. */
export interface Synthesis {
  readonly spent: UpStarCostSelection;
  /** The rows whose item costs are paid on the way. */
  readonly los: MartialArtsStarConfig[];
}

interface Draft extends Synthesis {
  /** What the plan had reserved before. */
  readonly reserved: UpStarCostSelection;
  /** Costs of no named kind that are yet to be met. */
  pending: CardCost[];
}

const isLeft = ({ reserved, spent }: Pick<Draft, 'reserved' | 'spent'>, card: MartialArtsVoData) =>
  !reserved.has(card) && !spent.has(card);

/** The cards that a same-name up-star may spend unasked, as they are now, and what can be made of them. */
export class Fodder {
  private readonly all: CardPool;
  private readonly ordinary: CardPool;
  /** Cards that can gain no star any more, and so are good for nothing else. */
  private readonly capped: CardPool;
  private readonly raisable: CardPool;

  /** The kind that is being raised is spent last. */
  constructor(private readonly ownBaseId: number) {
    const free = sortedBy(MartialArtsModule.ins.cards.filter(isFreeCard), martialArtsUpStarCostNum);
    const ordinary = free.filter((card) => !card.baseLo.isGreat);
    this.all = new CardPool(free);
    this.ordinary = new CardPool(sortedBy(ordinary, (card) => Number(card.baseId === ownBaseId)));
    this.capped = new CardPool(ordinary.filter((card) => card.starVo.isStarLimit));
    this.raisable = new CardPool(ordinary.filter((card) => !card.starVo.isStarLimit));
  }

  /** As much of the cost as can be paid with what there is beside all that is `reserved`. */
  oneTypeCosts(cost: CardCost, ...reserved: UpStarCostSelection[]): UpStarCostSelection {
    const taken = new UpStarCostSelection();
    const isUnused = (card: MartialArtsVoData) => !taken.has(card) && !reserved.some((each) => each.has(card));
    const takeFrom = (pool: CardPool) => taken.addCards(pool.first(cost, cost.count - taken.size, isUnused));
    if (cost.baseId) return takeFrom(this.all);
    takeFrom(this.capped);
    taken.add(ReplacementItems.ins.available(cost, cost.count - taken.size, ...reserved));
    return takeFrom(this.ordinary);
  }

  /** Makes one card for a cost above `DEFAULT_STAR`, if it can. */
  syntheticConsumption(cost: CardCost, reserved: UpStarCostSelection): Synthesis | undefined {
    const start: Draft = { reserved, spent: new UpStarCostSelection(), los: [], pending: [] };
    for (const base of this.baseCopies(cost, start)) {
      const draft = this.raise(base, cost.star, start);
      if (draft?.pending.every((low) => this.pay(low, draft))) return draft;
    }
    return undefined;
  }

  private pay(cost: CardCost, draft: Draft): boolean {
    const taken = this.oneTypeCosts(cost, draft.reserved, draft.spent);
    draft.spent.add(taken);
    return taken.size >= cost.count;
  }

  /** A new draft in which this card has the star, and only costs of `DEFAULT_STAR` and less are pending. */
  private raise(base: MartialArtsVoData, star: number, from: Draft): Draft | undefined {
    const draft = {
      ...from,
      spent: from.spent.copy().addCards([base]),
      los: [...from.los],
      pending: [...from.pending],
    };
    if (!this.collectChain(base.baseId, star, draft)) return undefined;
    draft.pending = inCostOrder(draft.pending);
    const high = draft.pending.find((cost) => cost.star > DEFAULT_STAR);
    if (!high) return draft;
    draft.pending = draft.pending
      .map((cost) => (cost === high ? { ...cost, count: cost.count - 1 } : cost))
      .filter(({ count }) => count > 0);
    for (const next of this.baseCopies(high, draft)) {
      const raised = this.raise(next, high.star, draft);
      if (raised) return raised;
    }
    return undefined;
  }

  /** Reserves the named cards that a kind needs on its way to a star, and notes the other costs. */
  private collectChain(baseId: number, star: number, draft: Draft): boolean {
    const rows = rowsBetween(baseId, DEFAULT_STAR, star);
    draft.los.push(...rows);
    const collect = (cost: CardCost): boolean => {
      if (!cost.baseId) return draft.pending.push(cost) > 0;
      if (cost.star <= DEFAULT_STAR) return this.pay(cost, draft);
      const copies = Array.from({ length: cost.count }, () => cost.baseId);
      return (
        this.pay({ ...cost, star: DEFAULT_STAR }, draft) &&
        copies.every((kind) => this.collectChain(kind, cost.star, draft))
      );
    };
    // A row that asks for a star above its own would need itself.
    const collectRow = (row: MartialArtsStarConfig) =>
      (row.upStarCosts ?? []).every((cost) => cost.star <= row.star && collect(cost));
    return rows.length === star - DEFAULT_STAR && rows.every(collectRow);
  }

  /** The cards to try: one of the most plentiful kind, then one of the own kind if there are more of that. */
  private baseCopies(cost: CardCost, draft: Draft): MartialArtsVoData[] {
    const base = { ...cost, star: DEFAULT_STAR };
    if (cost.baseId) return this.all.first(base, 1, (card) => isLeft(draft, card));
    const groups = new Map<number, { card: MartialArtsVoData; size: number }>();
    for (const card of this.raisable.matching(base)) {
      if (!isLeft(draft, card)) continue;
      const group = groups.get(card.baseId);
      if (group) group.size++;
      else groups.set(card.baseId, { card, size: 1 });
    }
    const [first, ...later] = sortedBy([...groups.values()], ({ card }) => card.baseId);
    if (!first) return [];
    const own = groups.get(this.ownBaseId);
    const chosen = later.reduce((best, group) => (group !== own && group.size > best.size ? group : best), first);
    return own && own.size > chosen.size ? [chosen.card, own.card] : [chosen.card];
  }
}
