import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, title } from '#ui/layout/pieces';
import { MIDDLE } from '../../cell/pieces';
import type { GalleryRow } from '../../model/rows';
import { SuperPetMainScene } from '../../SuperPetMainScene';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { GalleryState } from '../../superPetTypes';
import { SuperPetHandBookMgr } from '../SuperPetHandBookMgr';
import { SuperPetGalleryView } from './SuperPetGalleryView';

const SuperPetGalleryItemH = bind(
  CBaseView,
  {
    levelTF: title('', { x: -248, y: 20, size: 32, align: 'left', color: Look.ink }),
    attrTF: label('', { x: -248, y: -24, align: 'left', color: Look.jade }),
    drawImg: image('seal_已领', { x: 184, y: 0, w: 88, h: 88 }),
    clickBtn: box(
      { x: 184, y: 0, w: 144, h: 72 },
      {
        clickImg: image('', { ...MIDDLE, w: 144, h: 72, stretch: true }),
        clickTF: label('', { ...MIDDLE, size: TypeSize.large, bold: true }),
      },
    ),
  },
  { frame: 'card', w: 560, h: 120 },
);

const CLAIM = { skin: 'img_btn_yellows_xiao', text: '领取', color: '#7e523d' };
const GO_HATCH = { skin: 'img_btn_blue_xiao', text: '激活', color: '#424868' };

/** A level of the handbook with what it adds to the one before. */
@component('SuperPetGalleryItem')
export class SuperPetGalleryItem extends SuperPetGalleryItemH {
  private level = 0;

  override onShow(): void {
    this.addClick(this.clickBtn, this.onTap);
  }

  setData({ id, name, fixedValues }: GalleryRow): void {
    this.level = id;
    const state = SuperPetHandBookMgr.ins.getGalleryState(id);
    const look = state === GalleryState.REACHED ? CLAIM : GO_HATCH;
    this.levelTF.text = name;
    this.drawImg.visible = state === GalleryState.TAKEN;
    this.clickBtn.visible = state !== GalleryState.TAKEN;
    this.clickImg.skin = look.skin;
    this.clickTF.text = look.text;
    this.clickTF.fontColor = look.color;
    const total = fixedValues?.[0];
    this.attrTF.visible = !!total;
    if (!total) return;
    const before = SuperPetHandBookMgr.ins.galleryLoList.find((each) => each.id === id - 1)?.fixedValues?.[0];
    const [attribute, gain] = AttributeMgr.getAlterTrans({
      type: total.type,
      value: total.value - (before?.value ?? 0),
    });
    this.attrTF.text = `${attribute}+${gain}`;
  }

  private onTap(): void {
    const reached = SuperPetHandBookMgr.ins.getCanDrawGalleryIds();
    if (reached.includes(this.level)) {
      SuperPetNetCmd.ins.drawGalleryReward(reached);
      return;
    }
    SuperPetGalleryView.closeUI();
    SuperPetMainScene.openUI(UiId.SUPER_PET_INCUBATE);
  }
}
