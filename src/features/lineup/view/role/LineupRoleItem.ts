import { component } from '#engine/scene/ClassRegistry';
import type { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { QualityConfigLO } from '#tables/item/QualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const SIZE = { w: 132, h: 184 };
const WHOLE = { x: 0, y: 0, ...SIZE };
const FRAMES: Readonly<Record<number, string>> = { 3: 'img_wg_kp01', 4: 'img_wg_kp02', 5: 'img_wg_kp03' };

const LineupRoleItemH = bind(
  CBaseView,
  {
    qualityBgImg: image('', WHOLE),
    roleImg: image('', { x: 0, y: 0, w: 120, h: 168 }),
    qualityBeforeImg: image('', WHOLE),
    plateImg: image(LookPicture.field, { x: 0, y: -66, w: 116, h: 40, stretch: true }),
    nameTF: label('', { x: 0, y: -66, size: 28, stroke: Look.ink }),
    selectImg: image(LookPicture.selected, { ...WHOLE, stretch: true }),
    useImg: image('seal_上阵', { x: -38, y: 64, w: 44, h: 44 }),
  },
  SIZE,
);

/** One of the player's roles. */
@component('LineupRoleItem')
export class LineupRoleItem extends LineupRoleItemH {
  setData(role: PlayerRoleConfig, onSelect: () => void): void {
    this.setTap(onSelect);
    const frame = FRAMES[role.quality] ?? FRAMES[3];
    const quality = QualityConfigLO.get(role.quality);
    this.qualityBgImg.skin = `${frame}`;
    this.qualityBeforeImg.skin = `${frame}_1`;
    this.roleImg.skin = role.roleLo?.cardURL ?? '';
    this.nameTF.text = role.name;
    this.nameTF.fontColor = quality?.color || Look.paper;
    this.nameTF.strokeColor = quality?.storkeColor || Look.ink;
  }

  /** `isUsed`: the role stands in some lineup. */
  setUse(isUsed: boolean): void {
    this.useImg.visible = isUsed;
  }

  select(isSelected: boolean): void {
    this.selectImg.visible = isSelected;
  }
}
