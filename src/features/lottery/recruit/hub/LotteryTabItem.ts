// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { redKeyOf } from '#ui/frames/functionRed';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const SELECTED = { ground: 'img_yq_quanpingteshu02', color: '#985423', stroke: '#F9E8CA' };
const PLAIN = { ground: 'img_yq_quanpingteshu01', color: '#AEA095', stroke: '#422723' };

const LotteryTabItemH = bind(
  CBaseView,
  {
    bgImg: image(PLAIN.ground, { x: 0, y: 0, w: 136, h: 104, stretch: true }),
    iconImg: image('', { w: 56, h: 56 }),
    titleTF: label('', { w: 120, stroke: Look.ink }),
    redPoint: redPoint(),
  },
  { w: 136, h: 104, gap: 0 },
);

/** A tab for a UI id, in the colours of the draws. */
@component('LotteryTabItem')
export class LotteryTabItem extends LotteryTabItemH {
  declare dataSource: string;

  set selected(isSelected: boolean) {
    const { ground, color, stroke } = isSelected ? SELECTED : PLAIN;
    this.bgImg.skin = ground;
    this.titleTF.fontColor = color;
    this.titleTF.strokeColor = stroke;
  }

  setData(onTap: (uiId: string) => void): void {
    const uiId = this.dataSource;
    const setting = UiSettingLO.get(uiId);
    this.setTap(() => onTap(uiId));
    this.node.name = uiId;
    this.titleTF.text = setting?.title ?? '';
    this.iconImg.skin = setting?.iconPath ?? '';
    this.redPoint.redId = setting ? redKeyOf(setting) : uiId;
    this.redPoint.updateShow();
  }
}
