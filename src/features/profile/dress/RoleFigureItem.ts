import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { PlayerDressType } from '#model/player/PlayerDressType';
import { PlayerModule } from '#model/player/PlayerModule';
import type { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { QualityConfigLO } from '#tables/item/QualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const CARD = { x: 0, y: 0, w: 128, h: 172 };
/** Frames exist for these qualities; the others take the nearest. */
const QUALITY = { lowest: 3, highest: 5 };

const RoleFigureItemH = bind(
  CBaseView,
  {
    qualityBgImg: image('', CARD),
    roleImg: image('', { ...CARD, w: 116, h: 160 }),
    qualityBeforeImg: image('', CARD),
    plateImg: image(LookPicture.field, { x: 0, y: -60, w: 112, h: 40, stretch: true }),
    nameTF: label('', { x: 0, y: -60, w: 96, stroke: Look.ink }),
    lockImg: image('lock', { x: -40, y: 60, w: 40, h: 40 }),
    useImg: image('seal_穿戴', { x: -42, y: 52, w: 36, h: 54 }),
    limitShowBox: image('seal_限定', { x: 42, y: 52, w: 36, h: 54 }),
    selectImg: image(LookPicture.selected, { ...CARD, w: 134, h: 178, stretch: true }),
  },
  { w: 134, h: 178 },
);

/** A figure's card. */
@component('RoleFigureItem')
export class RoleFigureItem extends RoleFigureItemH {
  declare dataSource: PlayerRoleConfig;

  show(isSelected: boolean): void {
    const { id, name, quality, isLimit, roleLo } = this.dataSource;
    const colors = QualityConfigLO.get(quality);
    const frame = `img_wg_kp0${clamp(quality, QUALITY.lowest, QUALITY.highest) - QUALITY.lowest + 1}`;
    this.qualityBgImg.skin = frame;
    this.qualityBeforeImg.skin = `${frame}_1`;
    this.roleImg.skin = roleLo?.cardURL ?? '';
    this.nameTF.text = name;
    this.nameTF.fontColor = colors?.color ?? Look.paper;
    this.nameTF.strokeColor = colors?.storkeColor || Look.ink;
    this.lockImg.visible = !PlayerModule.ins.hasRole(id, PlayerDressType.ROLE);
    this.useImg.visible = PlayerModule.ins.usingRoleImage(id);
    this.limitShowBox.visible = isLimit;
    this.selectImg.visible = isSelected;
  }
}
