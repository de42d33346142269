import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, progress, redDot } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../../model/MartialArtsModule';
import type { CardPicks } from '../CardPicks';
import type { CardCost } from '../cardCosts';
import { upStarOneConRed } from '../materialSearch';
import { MartialArtsUpStarCostsWin } from './MartialArtsUpStarCostsWin';
import { drawMaterial, lookOfCost, type MaterialLook, materialFace, TILE } from './materialFace';

export const COST_SIZE = { w: TILE, h: 164 };

const MartialArtsUpStarCostItemH = bind(
  CBaseView,
  {
    ...materialFace(28, -68),
    addImg: image('plus', { x: 0, y: 32, w: 48, h: 48 }),
    proBar: progress({ x: 0, y: -39, w: TILE, h: 24 }),
    numTF: label('', { x: 0, y: -39, size: TypeSize.small, ...ON_PICTURE }),
    redImg: redDot({ x: 42, y: 70 }),
  },
  COST_SIZE,
);

interface CostState {
  picked: number;
  count: number;
  isRed?: boolean;
  onTap?: (() => void) | undefined;
}

/** Cards that a step costs, and how many of them are picked. A tap leads to the material window. */
@component('MartialArtsUpStarCostItem')
export class MartialArtsUpStarCostItem extends MartialArtsUpStarCostItemH {
  /** The dot stays when all cards are picked. */
  protected readonly keepsDot: boolean = false;

  setData(cost: CardCost, picks: CardPicks, onChange: () => void): void {
    const owner = MartialArtsModule.ins.martialArtsVoToOnlyId(picks.ownerId);
    const exclusion = picks.excludeCostInfo(cost);
    this.show(lookOfCost(cost, owner?.baseId), {
      picked: picks.of(cost).size,
      count: cost.count,
      isRed: (this.keepsDot || !picks.isFull(cost)) && upStarOneConRed(cost, exclusion),
      onTap: () =>
        MartialArtsUpStarCostsWin.openUI({
          cost,
          current: picks.of(cost),
          exclusion,
          onSelect(selection) {
            picks.set(cost, selection);
            onChange();
            return true;
          },
        }),
    });
  }

  /** Shows picks that are kept elsewhere. */
  show(look: MaterialLook, { picked, count, isRed = false, onTap }: CostState): void {
    drawMaterial(this, look);
    this.iconImg.alpha = picked < count ? 0.4 : 1;
    this.addImg.visible = picked < count && !!onTap;
    this.numTF.text = `${picked}/${count}`;
    this.proBar.progress = count > 0 ? picked / count : 1;
    this.redImg.visible = isRed;
    this.setTap(onTap);
  }
}

/** The same for the cards that a breakthrough costs. */
@component('MartialArtsUpStageCostItem')
export class MartialArtsUpStageCostItem extends MartialArtsUpStarCostItem {
  protected override readonly keepsDot = true;
}
