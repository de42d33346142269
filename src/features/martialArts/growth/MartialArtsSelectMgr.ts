import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { MartialArtsBondConfigLO } from '#tables/martialArts/MartialArtsBondConfigLO';
import type { CBaseView } from '#ui/base/CBaseView';
import { MartialArtsMsg } from '../MartialArtsMsg';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL, MartialArtsType, overviewKeyOf } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { neighbourOf } from '../model/overview';
import { MartialArtsConfig } from '../model/rows/MartialArtsConfig';
import type { BondRow } from '../model/rows/rowTypes';
import { CardPool } from './materials/CardPool';
import { sortedBy } from './materials/cardCosts';

export type StepDirection = 'pre' | 'next';

export interface BondInfo {
  readonly lo: BondRow;
  /** The other kinds of the bond. */
  readonly bondIds: number[];
}

export interface HandbookGroup {
  /** `GREAT_GROUP` for the great arts. */
  readonly defaultStar: number;
  readonly los: readonly MartialArtsConfig[];
}

export const GREAT_GROUP = -1;

/** Steps through the deployed cards instead of a list of the overview. */
export const WEAR = 'wear';

/** The card whose scene is open, and what its views look up in the collection. */
@SingletonM
export class MartialArtsSelectMgr extends Listener {
  declare static readonly ins: MartialArtsSelectMgr;

  private _selectOnlyId: number | undefined;
  private pool: CardPool | undefined;

  setSelecOnlyId(onlyId: number | undefined): void {
    this._selectOnlyId = onlyId;
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_SELECT_CHANGE);
  }

  selectMartialArtsVo(): MartialArtsVoData | undefined {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this._selectOnlyId);
  }

  /** The selected card, for a tab of its scene. None while the tab is hidden, which then draws nothing. */
  cardOn(tab: CBaseView): MartialArtsVoData | undefined {
    return tab.isValid && tab.visible ? this.selectMartialArtsVo() : undefined;
  }

  /** Selects the neighbour in a list: `WEAR`, `ALL` or a type. */
  changeSelectPartnerVo(direction: StepDirection, listType: string): void {
    const neighbour = this.neighbour(direction, listType);
    if (neighbour) this.setSelecOnlyId(neighbour.onlyId);
  }

  /** Whether there is such a neighbour. */
  checkSelectFirsOrEnd(direction: StepDirection, listType: string): boolean {
    return !!this.neighbour(direction, listType);
  }

  bondInfo(baseId: number): BondInfo | undefined {
    const lo = MartialArtsBondConfigLO.getAll()
      .filter(({ bondIds }) => bondIds?.includes(baseId))
      .at(-1);
    return lo && { lo, bondIds: lo.bondIds?.filter((id) => id !== baseId) ?? [] };
  }

  /** The kinds of a type, of `SPECIAL` or of `ALL` by their first star: the great arts, then the highest. */
  handbookLos(type: string): HandbookGroup[] {
    const groups = new Map<number, MartialArtsConfig[]>();
    for (const kind of MartialArtsConfig.getMulti(['hideHandBook'], [0])) {
      if (type !== ALL && type !== kind.type && type !== overviewKeyOf(kind.type)) continue;
      const star = kind.type === MartialArtsType.AN ? GREAT_GROUP : (kind.defaultQualityLo?.id ?? 0);
      groups.set(star, [...(groups.get(star) ?? []), kind]);
    }
    const list = [...groups].map(([defaultStar, los]) => ({ defaultStar, los }));
    return sortedBy(list, ({ defaultStar }) => (defaultStar === GREAT_GROUP ? -1000 : -defaultStar));
  }

  /** The cards among which the search for materials looks. */
  get allCards(): CardPool {
    this.pool ??= new CardPool(MartialArtsModule.ins.cards);
    return this.pool;
  }

  resetUpStarData(): void {
    this.pool = undefined;
  }

  private neighbour(direction: StepDirection, listType: string): MartialArtsVoData | undefined {
    const selected = this.selectMartialArtsVo();
    if (!selected) return undefined;
    const model = MartialArtsModule.ins;
    const step = direction === 'next' ? 1 : -1;
    if (listType === WEAR) return model.deployedCards()[model.deployedCards().indexOf(selected) + step];
    const cards = model.cardsOf(model.overViewMartialArtsVos(overviewKeyOf(listType)).map(({ onlyId }) => onlyId));
    return neighbourOf(cards, selected, step);
  }
}
