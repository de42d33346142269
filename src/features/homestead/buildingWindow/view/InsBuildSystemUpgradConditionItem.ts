import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, image, label } from '#ui/layout/pieces';
import type { Requirement } from '../requirements';

const InsBuildSystemUpgradConditionItemH = bind(
  CBaseView,
  {
    lineImg: image('divider', { x: 0, y: -28, w: 560, h: 8, stretch: true, alpha: 0.4 }),
    iconImg: image('', { x: -256, y: 0, w: 48, h: 48 }),
    nameTF: label('', { x: -220, y: 0, w: 136, align: 'left', color: Look.fadedInk }),
    levelTF: label('', { x: -76, y: 0, w: 216, align: 'left' }),
    gouImg: image('ui_check', { x: 224, y: 0, w: 40, h: 40 }),
    goBtn: button('前往', { x: 224, y: 0, w: 112, h: 56 }),
  },
  { w: 560, h: 56 },
);

/** One thing that a building asks for: met, or the way to it. */
@component('InsBuildSystemUpgradConditionItem')
export class InsBuildSystemUpgradConditionItem extends InsBuildSystemUpgradConditionItemH {
  setData({ icon, name, value, isMet, help }: Requirement): void {
    this.iconImg.skin = icon;
    this.iconImg.visible = icon !== '';
    this.nameTF.text = name;
    this.levelTF.text = value;
    this.levelTF.fontColor = isMet ? Look.jade : Look.cinnabar;
    this.gouImg.visible = isMet;
    this.goBtn.visible = !isMet && !!help;
    this.setTap(help, this.goBtn);
  }
}
