import { component } from '#engine/scene/ClassRegistry';
import { CELL_SIZE } from '#features/martialArts/view/cell/cardFace';
import { MartialArtsItem } from '#features/martialArts/view/cell/MartialArtsItem';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { LotteryModule } from '../LotteryModule';
import type { WishRow } from '../records';
import { artOf } from '../result/HeroLotteryEffectItem';

const WishLotteryChooseItemH = bind(
  CBaseView,
  { baseitem: view(() => MartialArtsItem), selectImg: image('seal_心愿', { x: 32, y: 60, w: 80, h: 80 }) },
  CELL_SIZE,
);

/** A martial art that can be wished for. */
@component('WishLotteryChooseItem')
export class WishLotteryChooseItem extends WishLotteryChooseItemH {
  setData({ id, parameter, reward }: WishRow, marksWish = true): void {
    const art = reward && artOf(reward);
    this.baseitem.setLotteryData(art?.baseLo, art?.qualityLo);
    this.selectImg.visible = marksWish && LotteryModule.ins.getWish(parameter) === id;
  }
}
