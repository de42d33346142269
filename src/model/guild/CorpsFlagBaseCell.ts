import { component } from '#engine/scene/ClassRegistry';
import { CorpsFlagSettingLO } from '#tables/guild/CorpsFlagSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { lateModel } from '../lateModel';

/** A guild's flag, as every record of a guild has it: rows of `CorpsFlagSettingLO`. */
export interface CorpsFlag {
  backgroundId: number;
  colorId: number;
  icon: number;
}

const CorpsFlagBaseCellH = bind(
  CBaseView,
  { bgImg: image('', { x: 0, y: 0, w: 112, h: 128 }), iconImg: image('', { x: 0, y: 6, w: 60, h: 60 }) },
  { w: 112, h: 128 },
);

/** A guild's flag: a totem on a coloured cloth. */
@component('CorpsFlagBaseCell')
export class CorpsFlagBaseCell extends CorpsFlagBaseCellH {
  setData({ backgroundId, colorId, icon }: CorpsFlag): void {
    this.show(backgroundId, colorId, icon);
  }

  show(backgroundId: number, colorId: number, icon: number): void {
    const cloth = CorpsFlagSettingLO.get(backgroundId)?.icon;
    this.bgImg.skin = cloth ? `${cloth}_${colorId}` : '';
    this.iconImg.skin = CorpsFlagSettingLO.get(icon)?.icon ?? '';
  }

  /** Shows the flag of the player's guild; nothing without a guild. */
  setMy(): void {
    const guild = lateModel('CorpsModule')?.corpsVo;
    if (guild) this.setData(guild);
  }
}
