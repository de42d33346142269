import { component } from '#engine/scene/ClassRegistry';
import { openView } from '#model/openView';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';
import { MartialArtsZhaoshiMgr } from '../../moves/MartialArtsZhaoshiMgr';

export const MOVE_HEIGHT = 104;

const MartialArtsSectZhaoshiItemH = bind(
  CBaseView,
  {
    kImg: image('', { x: 0, y: 12, w: 72, h: 72 }),
    iconImg: image('', { x: 0, y: 12, w: 64, h: 64 }),
    nameTF: label('', { x: 0, y: -36, w: 100, size: 20 }),
  },
  { w: 100, h: MOVE_HEIGHT },
);

/** A recommended move, grey while the player lacks it. */
@component('MartialArtsSectZhaoshiItem')
export class MartialArtsSectZhaoshiItem extends MartialArtsSectZhaoshiItemH {
  declare dataSource: number;

  override onShow(): void {
    this.addClick(this.node, this.openMove);
  }

  show(): void {
    const row = MartialArtsZhaoShiConfigLO.get(this.dataSource);
    this.visible = !!row;
    if (!row) return;
    this.kImg.skin = MartialArtsZhaoShiQualityConfigLO.get(row.quality)?.kIcon ?? '';
    this.iconImg.skin = row.icon;
    this.kImg.gray = this.iconImg.gray = !MartialArtsZhaoshiMgr.ins.zhaoshiVo(row.id);
    this.nameTF.text = row.name;
  }

  private openMove(): void {
    const owned = MartialArtsZhaoshiMgr.ins.zhaoshiVo(this.dataSource);
    if (owned) openView('MartialArtsZhaoshiWin', owned, true);
    else openView('MartialArtsZhaoshiWin', MartialArtsZhaoShiConfigLO.get(this.dataSource));
  }
}
