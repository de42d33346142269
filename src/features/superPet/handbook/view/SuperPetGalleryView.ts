import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetHandBookMgr } from '../SuperPetHandBookMgr';
import { SuperPetGalleryItem } from './SuperPetGalleryItem';

const SuperPetGalleryViewH = bind(CBaseWin, {
  titleTF: title('图鉴奖励'),
  list: list(() => SuperPetGalleryItem, { h: 720 }),
});

/** The levels of the handbook; those with a reward to take come first. */
@component('SuperPetGalleryView')
export class SuperPetGalleryView extends SuperPetGalleryViewH {
  override regView(): void {
    this.regViewFun(SuperPetHandBookMgr.ins, SuperPetMsg.DRAW_GALLERY_REWARD, this.onShow);
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.onShow);
  }

  override onShow(): void {
    this.list.array = SuperPetHandBookMgr.ins.getGalleryLoSortList();
  }
}
