import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { MartialArtsBondConfigLO } from '#tables/martialArts/MartialArtsBondConfigLO';
import { MartialArtsMsg } from '../MartialArtsMsg';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { overviewKeyOf } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { stackKeyOf } from '../model/overview';
import type { BondRow } from '../model/rows/rowTypes';

export type StepDirection = 'pre' | 'next';

export interface BondInfo {
  readonly lo: BondRow;
  /** The other kinds of the bond. */
  readonly bondIds: number[];
}

/** Steps through the deployed cards instead of a list of the overview. */
export const WEAR = 'wear';

/** The card whose scene is open. */
@SingletonM
export class MartialArtsSelectMgr extends Listener {
  declare static readonly ins: MartialArtsSelectMgr;

  private _selectOnlyId: number | undefined;

  setSelecOnlyId(onlyId: number | undefined): void {
    this._selectOnlyId = onlyId;
    this.updateModel(MartialArtsMsg.MARTIAL_ARTS_SELECT_CHANGE);
  }

  selectMartialArtsVo(): MartialArtsVoData | undefined {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this._selectOnlyId);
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

  resetUpStarData(): void {}

  private neighbour(direction: StepDirection, listType: string): MartialArtsVoData | undefined {
    const selected = this.selectMartialArtsVo();
    if (!selected) return undefined;
    const model = MartialArtsModule.ins;
    const step = direction === 'next' ? 1 : -1;
    if (listType === WEAR) return model.deployedCards()[model.deployedCards().indexOf(selected) + step];
    const cards = model.cardsOf(model.overViewMartialArtsVos(overviewKeyOf(listType)).map(({ onlyId }) => onlyId));
    const key = stackKeyOf(selected);
    const place = cards.findIndex((card) =>
      selected.isWear() ? card === selected : !card.isWear() && stackKeyOf(card) === key,
    );
    return place < 0 ? undefined : cards[place + step];
  }
}
