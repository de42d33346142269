import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import type { MoveRow } from '../moveRows';
import { MartialArtsZhaoshiBaseCell } from './MartialArtsZhaoshiBaseCell';
import { MartialArtsZhaoshiWin } from './MartialArtsZhaoshiWin';

export const MOVE_HEIGHT = 104;

const MartialArtsZhaoshiItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsZhaoshiBaseCell, { x: 0, y: 12, scale: 0.66 }),
    nameTF: label('', { x: 0, y: -38, w: 100, size: TypeSize.small }),
  },
  { w: 100, h: MOVE_HEIGHT },
);

/** A small move with its name. A tap shows it, without the means to raise it. */
@component('MartialArtsZhaoshiItem')
export class MartialArtsZhaoshiItem extends MartialArtsZhaoshiItemH {
  private kind: MoveRow | undefined;

  override onShow(): void {
    this.addClick(this.node, this.openMove, true);
  }

  /** Grey while the player lacks it, and hidden for an unknown one. */
  setSectData(baseId: number): void {
    const move = MartialArtsZhaoshiMgr.ins.zhaoshiVo(baseId);
    this.kind = MartialArtsZhaoShiConfigLO.get(baseId);
    this.visible = !!this.kind;
    if (!this.kind) return;
    this.nameTF.text = this.kind.name;
    if (move) this.baseItem.setData(move);
    else this.baseItem.setTipsData(this.kind);
  }

  private openMove(): void {
    if (this.kind) MartialArtsZhaoshiWin.openUI(MartialArtsZhaoshiMgr.ins.zhaoshiVo(this.kind.id) ?? this.kind, true);
  }
}
