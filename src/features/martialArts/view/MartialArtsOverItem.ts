import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { label, redDot, view } from '#ui/layout/pieces';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { OverviewEntry } from '../model/overview';
import { CELL_SIZE, wornMark } from './cell/cardFace';
import { MartialArtsBaseCell } from './cell/MartialArtsBaseCell';

const MartialArtsOverItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsBaseCell, { x: 0, y: 0 }),
    wearImg: wornMark(),
    amountTF: label('', { x: 64, y: -20, ...ON_PICTURE, align: 'right' }),
    redImg: redDot({ x: 64, y: 92, visible: false }),
  },
  CELL_SIZE,
);

/** A deployed card of the overview, or a stack of equal ones. */
@component('MartialArtsOverItem')
export class MartialArtsOverItem extends MartialArtsOverItemH {
  setData({ onlyId, amount }: OverviewEntry): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    this.baseItem.setOverData(card);
    this.wearImg.visible = card.isWear();
    this.amountTF.text = amount > 1 ? `x${amount}` : '';
    this.redImg.visible = card.redPoint();
  }
}
