import { SingletonM } from '#framework/decorators';
import { LoginFlags } from '#framework/device/LoginFlags';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { MartialArtsRollbackConfigLO } from '#tables/martialArts/MartialArtsRollbackConfigLO';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { MartialArtsCostVoData } from '../model/MartialArtsCostVoData';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL, MartialArtsType, SPECIAL } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { CardPool } from './materials/CardPool';
import { isFreeCard, isIdle, sortedBy, upStarCostNum } from './materials/cardCosts';
import { StarPlan } from './plans/starPlans';

const VISITED_FLAG = 'MARTIAL_RTS_NEW_UPSTAR_111';
/** The one-key choice decomposes the cards of this star. */
const JUNK_STAR = 3;

export const canGainStar = (card: MartialArtsVoData): boolean => !card.starVo.isStarLimit;

export const canDecompose = (card: MartialArtsVoData): boolean =>
  !card.isWear() && card.isInitStar() && card.upgradVo.isNeverUpgrad() && card.isNoActiveStyle();

export const canRollBack = (card: MartialArtsVoData): boolean =>
  MartialArtsRollbackConfigLO.has(card.star) && !card.isInitStar();

const isQuick = (card: MartialArtsVoData) => card.star < MartialArtsValueConfigLO.ONE_KEY_UPSTAR;
const isOpen = (uiId: UiId) => ConditionMgr.checkConditionByUiId(uiId);
const idsOf = (cards: readonly MartialArtsVoData[]) => cards.map((card) => card.onlyId);

function cardsOf(filter: string): MartialArtsVoData[] {
  const model = MartialArtsModule.ins;
  const types = filter === SPECIAL ? [MartialArtsType.QING_GONG, MartialArtsType.XIN_FA] : [filter];
  return types.flatMap((type) => model.cardsOf(model.martialArtsOnlyIdsToType(type)));
}

function upstarCards(filter: string): MartialArtsVoData[] {
  return sortedBy(cardsOf(filter).filter(canGainStar), (card) => -(card.star * 1e6 + card.level));
}

function poolOf(passes: (card: MartialArtsVoData) => boolean): CardPool {
  return new CardPool(sortedBy(MartialArtsModule.ins.cards.filter(passes), upStarCostNum));
}

/** The rules of raising, decomposing and rolling back many cards at once. A filter is a type, `SPECIAL` or `ALL`. */
@SingletonM
export class MartialArtsOneKeyMgr {
  declare static readonly ins: MartialArtsOneKeyMgr;

  /** The first of the quick cards that can gain a star, and the first of the others. */
  private readonly firstBySpeed = new Map<boolean, MartialArtsVoData | undefined>();

  isShow(): boolean {
    return (
      (isOpen(UiId.MARTIAL_ARTS_CULTIVATE_UPSTAR) && this.upstarIsShow()) ||
      (isOpen(UiId.MARTIAL_ARTS_CULTIVATE_DECOMPOSE) && this.decomposeIsShow()) ||
      (isOpen(UiId.MARTIAL_ARTS_CULTIVATE_BACK) && this.backIsShow())
    );
  }

  upstarIsShow(): boolean {
    return MartialArtsModule.ins.cards.some(canGainStar);
  }

  upstarOnlyIds(filter: string): number[] {
    return idsOf(upstarCards(filter));
  }

  /** The highest star to which the same-name up-star leads. */
  maxUpstarStar(): number {
    const { ONE_KEY_UPGRAD_STAR_LIMIT: limit, UPGRADE_STAR_CONDITION_REQUIRE: gate } = MartialArtsValueConfigLO;
    return MartialArtsModule.ins.highStarCondition() ? limit : Math.min(limit, gate);
  }

  /**
   * A star for every low card, until the money ends. It spends any card that is neither in a lineup nor trained, the
   * cheapest first: the player can't take one out of the plan.
   */
  newOneKeyUpStar(): StarPlan {
    const plan = new StarPlan(
      poolOf((card) => isIdle(card) && !card.isTrained()),
      true,
    );
    const bill = new MartialArtsCostVoData();
    const mostPicks = MartialArtsValueConfigLO.ONE_KEY_UPSTAR_COMPRESS_NUM || Infinity;
    for (const card of upstarCards(ALL).filter(isQuick)) {
      const entry = plan.entryFor(card);
      if (!entry) continue;
      if (!bill.addCosts(card.starLo?.costs?.parserList)) break;
      plan.add(entry);
      if (plan.pickCount >= mostPicks) break;
    }
    return plan;
  }

  /** Stricter than the plan: it counts only cards that nothing was put into. */
  oneKeyUpStarRed(speed: boolean): boolean {
    if (!isOpen(UiId.MARTIAL_ARTS_CULTIVATE_UPSTAR)) return false;
    if (!this.firstBySpeed.has(speed)) {
      const plan = new StarPlan(poolOf(isFreeCard));
      const first = upstarCards(ALL).find((card) => isQuick(card) === speed && plan.entryFor(card));
      this.firstBySpeed.set(speed, first);
    }
    const first = this.firstBySpeed.get(speed);
    return !!first && (first.starLo?.costs?.isEnough() ?? true);
  }

  /** The up-star tab has not been seen since the login. */
  newOneKeyUpEnterStarRed(): boolean {
    return !LoginFlags.getValue(VISITED_FLAG) && isOpen(UiId.MARTIAL_ARTS_CULTIVATE_UPSTAR) && this.upstarIsShow();
  }

  changeOneKeyUpEnterStarRed(): void {
    LoginFlags.setValue(VISITED_FLAG);
    MartialArtsModule.ins.updateModel(MartialArtsModule.ANY_CHANGE);
  }

  decomposeIsShow(): boolean {
    return MartialArtsModule.ins.cards.some(canDecompose);
  }

  decomposeOnlyIds(filter: string): number[] {
    return idsOf(sortedBy(cardsOf(filter).filter(canDecompose), (card) => card.starQuality));
  }

  onekeyChooseDecompose(filter = ALL): number[] {
    return idsOf(cardsOf(filter).filter((card) => card.star === JUNK_STAR && canDecompose(card) && isIdle(card)));
  }

  /** The stars that can be rolled back, as a text. */
  backDesc(): string {
    return rollbackStars().join('、');
  }

  maxBackStar(): number {
    return Math.max(0, ...rollbackStars());
  }

  backIsShow(): boolean {
    return MartialArtsModule.ins.cards.some(canRollBack);
  }

  /** Idle cards first, then by stars; the cards of one kind stay together. */
  backOnlyIds(filter: string): number[] {
    const model = MartialArtsModule.ins;
    const kinds = new Set(cardsOf(filter).map((card) => card.baseId));
    const cards = [...kinds].flatMap((baseId) => model.cardsOf(model.martialArtsOnlyIdsToBaseId(baseId)));
    return idsOf(sortedBy(cards.filter(canRollBack), (card) => (card.isWear() ? 1e4 : 0) - card.star));
  }

  resetUpStarData(): void {
    this.firstBySpeed.clear();
  }
}

function rollbackStars(): number[] {
  return MartialArtsRollbackConfigLO.getAll().map(({ id }) => id);
}
