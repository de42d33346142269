import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { type AttrChange, attrChanges } from '#model/attribute/attrChanges';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { artsStarLo, cardRewards, growthRateAttrs, starRows, upStarAttrs } from '../../model/cardAttrs';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsStarConfig } from '../../model/rows/MartialArtsStarConfig';
import { CardPicks } from '../materials/CardPicks';
import { type CardCost, isIdle } from '../materials/cardCosts';
import { checkMarCostIsEnough, getUpSatrMartialArtsCosts } from '../materials/materialSearch';
import { ReplacementItems } from '../materials/ReplacementItems';
import { UpStarCostSelection } from '../materials/UpStarCostSelection';

/** Attributes that are not listed among what stars give. */
const EXCLUDE_ATTR_TYPES = ['RESISTANCE', 'COMMON_RESISTANCE'];
/** A cost that names no kind is never filled for the player with more stars than this. */
const CHEAP_STAR = 4;

const listed = (attrs: readonly AttrValue[]) => attrs.filter(({ type }) => !EXCLUDE_ATTR_TYPES.includes(type));

/** A spent card comes back as a new one of its star, or as an item that stands in for one. */
function refundOf({ baseId, star, type, count }: CardCost): RewardRecord[] {
  return baseId ? cardRewards(baseId, star, count) : ReplacementItems.ins.rewardsFor(star, type, count);
}

/** The rules of a card's stars. */
export class MartialArtsStarVoData {
  constructor(readonly vo: MartialArtsVoData) {}

  /** The highest that it can reach. Later servers end early; a card that is past that end stays where it is. */
  get maxStarLo(): MartialArtsStarConfig | undefined {
    const { baseId, star } = this.vo;
    const top = starRows(baseId).at(-1);
    const gate = MartialArtsValueConfigLO.UPGRADE_STAR_CONDITION_REQUIRE;
    const isGated = !!top && top.star > gate && !MartialArtsModule.ins.highStarCondition();
    return isGated ? artsStarLo(baseId, Math.max(star, gate)) : top;
  }

  get isStarLimit(): boolean {
    return this.vo.star >= (this.maxStarLo?.star ?? 0);
  }

  /** The cards that the next star takes; none at the limit. */
  get upStarCosts(): readonly CardCost[] {
    return (!this.isStarLimit && this.vo.starLo?.upStarCosts) || [];
  }

  /** The first star that allows a further level, or −1. */
  starLimit(): number {
    const { baseId, star, level } = this.vo;
    return starRows(baseId).find((row) => row.star >= star && row.maxLevel > level)?.star ?? -1;
  }

  /** What its stars give, beside what they would with one more. Nothing at the first level. */
  upStarTotalAttrs(): AttrChange[] {
    const { level, star } = this.vo;
    if (level <= 1) return [];
    return attrChanges(listed(this.attrsAt(star)), this.isStarLimit ? undefined : listed(this.attrsAt(star + 1)));
  }

  upStarAttrDesc(): string {
    if (this.vo.level <= 1) return '暂无属性加成';
    return MartialArtsUtil.attrDesc(
      AttributeMgr.ins.mergeFixedValues(this.attrsAt(this.vo.star)),
      '#44537F',
      '#2E8551',
    );
  }

  /** The next feature that a star unlocks. */
  featureDesc(): string {
    return this.vo.nextActivateFeatureLo(true)?.actualDesc ?? '';
  }

  descList(): string[] {
    return [this.upStarAttrDesc(), this.featureDesc()].filter(Boolean);
  }

  /** What the last star has changed. */
  upStarSuccessAttrs(): AttrChange[] {
    return attrChanges(listed(this.attrsAt(this.vo.star - 1)), listed(this.attrsAt(this.vo.star)));
  }

  /** Whether there are enough cards for the next star. The items that it costs are not looked at. */
  isCanUpStar(skipWorn = false): boolean {
    const itself = new UpStarCostSelection([this.vo.onlyId]);
    return !this.isStarLimit && checkMarCostIsEnough(this.upStarCosts, itself, skipWorn);
  }

  starRed(): boolean {
    return this.isCanUpStar(true);
  }

  defaultSelectCost(): CardPicks {
    return this.pick((card, cost) => !!cost.baseId || card.star <= CHEAP_STAR);
  }

  /** Picks only for the costs that name a kind. */
  oneKeyDefaultSelectCost(): CardPicks {
    return this.pick((_card, cost) => !!cost.baseId);
  }

  /** Buys the next star with these picks, or tells the player what is lacking. The picks are emptied once it is paid. */
  starUp(picks: CardPicks): void {
    if (this.isStarLimit || this.vo.starLo?.costs?.isEnough(true) === false) return;
    const costIds = picks.paramsFor(this.upStarCosts);
    if (costIds) MartialArtsNetCmd.ins.starUp([{ id: this.vo.onlyId, costIds }], true, () => picks.clear());
  }

  /** What a rollback gives for the cards that its stars have taken. */
  backRewards(): RewardRecord[] {
    const passed = starRows(this.vo.baseId).filter((row) => row.star < this.vo.star);
    return RewardModel.ins.mergeReward(passed.flatMap((row) => row.upStarCosts ?? []).flatMap(refundOf));
  }

  private attrsAt(star: number): AttrValue[] {
    const { baseId, effectiveLevel } = this.vo;
    return [...upStarAttrs(baseId, star), ...growthRateAttrs(baseId, star, effectiveLevel)];
  }

  /** Looks only at the first candidates of each cost, as many as it asks for. */
  private pick(accepts: (card: MartialArtsVoData, cost: CardCost) => boolean): CardPicks {
    const picks = new CardPicks(this.vo.onlyId);
    for (const cost of this.upStarCosts) {
      const first = getUpSatrMartialArtsCosts(cost, picks.excludeCostInfo(cost)).cards.slice(0, cost.count);
      picks.set(cost, new UpStarCostSelection().addCards(first.filter((card) => isIdle(card) && accepts(card, cost))));
    }
    return picks;
  }
}
