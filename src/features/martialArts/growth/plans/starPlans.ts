import { CostSOs } from '#model/reward/CostSOs';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { MartialArtsCostVoData } from '../../model/MartialArtsCostVoData';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsStarConfig } from '../../model/rows/MartialArtsStarConfig';
import type { StarUpParam } from '../../records';
import { CardPool } from '../materials/CardPool';
import { isFreeCard, sortedBy } from '../materials/cardCosts';
import { ReplacementItems } from '../materials/ReplacementItems';
import { UpStarCostSelection } from '../materials/UpStarCostSelection';

/** One card that gains a star, with what pays each card cost of its row. */
export interface PlanEntry {
  readonly id: number;
  readonly picks: UpStarCostSelection[];
}

/** Many cards gain one star each. No card and no item serves twice. */
export class StarPlan {
  readonly entries: PlanEntry[] = [];
  /** The cards that are raised, and all that they take. */
  readonly reserved = new UpStarCostSelection();

  constructor(
    private readonly pool: CardPool,
    private readonly usesItems = false,
  ) {}

  get pickCount(): number {
    return this.reserved.size - this.entries.length;
  }

  /** What would pay the card's next star beside all that is planned; nothing when it can't be raised. */
  entryFor(card: MartialArtsVoData): PlanEntry | undefined {
    if (card.starVo.isStarLimit || this.reserved.has(card)) return undefined;
    const own = new UpStarCostSelection([card.onlyId]);
    const isLeft = (other: MartialArtsVoData) => !this.reserved.has(other) && !own.has(other);
    const picks: UpStarCostSelection[] = [];
    for (const cost of card.starVo.upStarCosts) {
      const found = ReplacementItems.ins.available(cost, this.usesItems ? cost.count : 0, this.reserved, own);
      found.addCards(this.pool.first(cost, cost.count - found.size, isLeft));
      if (found.size < cost.count) return undefined;
      own.add(found);
      picks.push(found);
    }
    return { id: card.onlyId, picks };
  }

  add(entry: PlanEntry): void {
    this.entries.push(entry);
    this.reserved.onlyIds.add(entry.id);
    for (const picks of entry.picks) this.reserved.add(picks);
  }

  /** The player's own choice for one cost of an entry. */
  replace(entry: PlanEntry, costIndex: number, picks: UpStarCostSelection): void {
    this.reserved.remove(entry.picks[costIndex] ?? new UpStarCostSelection()).add(picks);
    entry.picks[costIndex] = picks;
  }
}

export function paramsOf(entries: readonly PlanEntry[]): StarUpParam[] {
  return entries.map(({ id, picks }) => ({ id, costIds: picks.map((each) => each.params) }));
}

/** What these rows cost beside their cards. */
export function priceOfRows(rows: readonly MartialArtsStarConfig[]): CostSOs {
  return new CostSOs(MartialArtsUtil.mergeReward(rows.flatMap((row) => row.costs?.list ?? [])));
}

/** The same for one more star of each of these cards. */
export function priceOfStars(raised: readonly { id: number }[]): CostSOs {
  return priceOfRows(MartialArtsModule.ins.cardsOf(raised.map(({ id }) => id)).flatMap((card) => card.starLo ?? []));
}

export interface StarSummary {
  readonly star: number;
  /** The cards of this star, and those of them that the plan raises. */
  total: number;
  upSatrNum: number;
}

/** The summary always has a line for these. */
const LISTED_STARS = [3, 4];

/** Raises the low cards, the best first, with cards that nothing was put into. */
export function oneKeyUpStar(): { params: StarUpParam[]; list: StarSummary[] } {
  const cards = sortedBy(MartialArtsModule.ins.cards, (card) => -(card.star * 1e6 + card.starQuality));
  const plan = new StarPlan(new CardPool(cards.filter(isFreeCard)));
  const bill = new MartialArtsCostVoData();
  const lines = new Map(LISTED_STARS.map((star) => [star, { star, total: 0, upSatrNum: 0 }]));
  for (const card of cards.filter(({ star }) => star < MartialArtsValueConfigLO.ONE_KEY_UPSTAR)) {
    const line = lines.get(card.star) ?? { star: card.star, total: 0, upSatrNum: 0 };
    lines.set(card.star, line);
    line.total++;
    const entry = plan.entryFor(card);
    bill.resetEnough();
    if (!entry || !bill.addCosts(card.starLo?.costs?.parserList)) continue;
    plan.add(entry);
    line.upSatrNum++;
  }
  return { params: paramsOf(plan.entries), list: sortedBy([...lines.values()], ({ star }) => star) };
}
