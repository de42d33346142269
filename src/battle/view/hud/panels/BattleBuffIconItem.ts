import { component } from '#engine/scene/ClassRegistry';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { BattleBuffDetailView } from '#ui/tips/BattleBuffDetailView';
import { TipsMgr } from '#ui/tips/TipsMgr';

const BattleBuffIconItemH = bind(
  CBaseView,
  {
    groundImg: image('img_common_ypzk01', { x: 0, y: 0, w: 44, h: 44 }),
    buffImg: image('', { x: 0, y: 0, w: 34, h: 34 }),
    countTF: label('', { x: 14, y: -12, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 40, h: 40 },
);

/** The icon of one buff. A tap explains it. */
@component('BattleBuffIconItem')
export class BattleBuffIconItem extends BattleBuffIconItemH {
  private row: TableRow<typeof EffectShowConfigLO> | undefined;

  override onInit(): void {
    this.addClick(this.buffImg, () => TipsMgr.show(this.node, BattleBuffDetailView, this.row));
  }

  override onHide(): void {
    this.row = undefined;
  }

  updateMark(effectId: string, count: number): void {
    this.row = EffectShowConfigLO.get(effectId);
    this.buffImg.skin = this.row?.cornermarkURL ?? '';
    this.countTF.text = `${count}`;
  }
}
