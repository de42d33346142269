import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { showRedPointOf } from '#main/opening/showRedPointOf';
import { captionOf } from '#main/opening/UiSettings';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, countdown, image, title } from '#ui/layout/pieces';
import { ExpeditionMgr } from './ExpeditionMgr';

const CorpsTabBtnComponentH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: -176, anchorY: 0 }),
    nameBox: backed(
      box({ x: 0, y: -152, w: 184, h: 52 }, { nameTF: title('', { w: 152, size: 32 }), redPoint: redPoint() }),
      'main_tablet',
    ),
    timeTF: countdown('$1', { x: 0, y: -212, w: 280, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 320, h: 384 },
);

/** A building of the guild's scene. It stands there while its function is open. */
@component('CorpsTabBtnComponent')
export class CorpsTabBtnComponent extends CorpsTabBtnComponentH {
  uiid = '';
  picture = '';
  /** The page that it opens, of a function with several. The tables need not know that page as a function. */
  page: string | undefined;

  override onShow(): void {
    this.iconImg.skin = this.picture;
    this.addClick(this, () => MainUIMgr.ins.openFun(this.uiid, this.page), true);
  }

  draw(): void {
    const row = UiSettingLO.get(this.uiid);
    const building = ExpeditionMgr.ins.get(this.uiid);
    this.visible = !!row && ExpeditionMgr.ins.isOpen(this.uiid);
    if (!row || !this.visible) return;
    const shown = UiSettingLO.get(this.page ?? '') ?? row;
    this.nameTF.text = captionOf(shown);
    showRedPointOf(this.redPoint, shown);
    this.timeTF.setTemplate(building.conditionDescTimer?.() ?? '$1');
    this.timeTF.set(building.conditionTimer?.() ?? 0, () => this.draw());
  }
}
