import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, progress, redDot, repeat, scroll, spine, title } from '#ui/layout/pieces';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetHandBookMgr } from '../SuperPetHandBookMgr';
import { SuperPetGalleryView } from './SuperPetGalleryView';
import { SuperPetHandBookQualityItem } from './SuperPetHandBookQualityItem';

const SuperPetHandBookViewH = bind(CBaseView, {
  panel: scroll({}, { groupBox: repeat(() => SuperPetHandBookQualityItem, { gap: 24 }) }),
  levelBox: backed(
    box(
      { w: 640, h: 128 },
      {
        handbookLvTF: title('', { x: -288, y: 24, align: 'left', color: Look.ink }),
        proImg: progress({ x: -88, y: -28, w: 400 }),
        proTF: label('', { x: -88, y: -28, size: TypeSize.small, ...ON_PICTURE }),
        barSpine: spine('jdt_effcet', { x: -216, y: -28, visible: false }),
        handbookRewBtn: button(
          '奖励',
          { x: 216, y: 0, w: 160, main: true },
          { handbookRewRedImg: redDot({ x: 72, y: 32, visible: false }) },
        ),
        claimSpine: spine('lingqufankui_1', { x: 216, y: 0, visible: false }),
      },
    ),
    LookPicture.card,
  ),
});

const SCROLL_SECONDS = 0.5;

/** All kinds by quality, and the level that entering them has earned. */
@component('SuperPetHandBookView')
export class SuperPetHandBookView extends SuperPetHandBookViewH {
  override regView(): void {
    this.regViewFun(
      SuperPetHandBookMgr.ins,
      [SuperPetMsg.HANDBOOK_UP, SuperPetMsg.UPDATE_HANDBOOK_DATA, SuperPetMsg.DRAW_GALLERY_REWARD],
      this.refresh,
    );
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.refresh);
  }

  override onShow(): void {
    this.addClick(this.handbookRewBtn, () => SuperPetGalleryView.openUI());
  }

  onUpdate(): void {
    this.refresh();
    // A list that moves takes no tap, so one that is at its top stays still.
    if (this.panel.getScrollOffset().y > 0) this.panel.scrollToTop(SCROLL_SECONDS);
  }

  onHideView(): void {
    this.barSpine.visible = this.claimSpine.visible = false;
  }

  private refresh(): void {
    const handbook = SuperPetHandBookMgr.ins;
    const { name = '', exp = 0 } = handbook.getCurGalleryLo() ?? {};
    this.handbookLvTF.text = name || '图鉴等级';
    this.proTF.text = handbook.isLimit() ? '已满级' : `${handbook.handbooksExp}/${exp}`;
    this.proImg.progress = handbook.isLimit() ? 1 : handbook.handbooksExp / exp;
    this.handbookRewRedImg.visible = SuperPetModule.ins.isOpen() && handbook.updateGalleryRed();
    const qualities = handbook.getAllQuality().sort((a, b) => b - a);
    this.groupBox.show(qualities, (group, quality) => group.setData(quality, () => this.celebrate()));
  }

  private celebrate(): void {
    if (!this.isValid || !this.visible) return;
    for (const effect of [this.barSpine, this.claimSpine]) {
      effect.visible = true;
      effect.playDefault();
    }
    this.timer.once(Math.max(this.barSpine.getAnimTime(), this.claimSpine.getAnimTime()), this, this.onHideView);
  }
}
