import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, spine, view } from '#ui/layout/pieces';
import type { PetBuffVo } from '../../model/PetBuffVo';
import { PetHelper } from '../../model/PetHelper';
import type { PetVo } from '../../model/PetVo';
import { type PetBuff, PetBuffBox } from '../../view/PetBuffBox';

const PetWashBuffItemH = bind(
  CBaseView,
  {
    buffBox: view(() => PetBuffBox, { x: 0, y: 26 }),
    lockImg: image('icon_lock', { x: 40, y: 64, w: 40, h: 40 }),
    lockBtn: image('', { x: 0, y: -56, w: 112, h: 52, stretch: true }),
    lockBtnTF: label('', { x: 0, y: -56 }),
    aniSpine: spine('wuxue_shengji', { x: 0, y: 26, visible: false }),
  },
  { w: 112, h: 164 },
);

/** A passive of the wash tab. A tap below it locks or unlocks it. */
@component('PetWashBuffItem')
export class PetWashBuffItem extends PetWashBuffItemH {
  private shown: { pet: PetVo; buff: PetBuffVo } | undefined;

  override onShow(): void {
    this.aniSpine.visible = false;
    this.addClick(this, this.toggleLock);
  }

  setData(buff: PetBuffVo, pet: PetVo): void {
    this.shown = { pet, buff };
    this.buffBox.setData(buff);
    this.lockImg.visible = buff.isLock;
    this.lockBtn.skin = buff.isLock ? 'img_xkjb_jiesuobtn' : 'img_xkjb_suodingbtn';
    this.lockBtnTF.text = buff.isLock ? '解锁' : '锁定';
    this.lockBtnTF.fontColor = Look.paper;
  }

  /** To be called before `setData`: lights up when the passive that comes differs from the one shown. */
  checkPlayEffect({ level, quality }: PetBuff): void {
    const old = this.shown?.buff;
    if (old?.level === level && old.quality === quality) return;
    this.aniSpine.visible = true;
    this.aniSpine.playAni('animation');
  }

  setEmpty(): void {
    this.showNone('未获得');
  }

  /** Shows a place that the soul has not opened. */
  setLock(): void {
    this.showNone('未解锁');
    this.buffBox.setLock();
  }

  private showNone(text: string): void {
    this.shown = undefined;
    this.buffBox.setEmpty();
    this.lockImg.visible = false;
    this.lockBtn.skin = '';
    this.lockBtnTF.text = text;
    this.lockBtnTF.fontColor = Look.fadedInk;
  }

  private toggleLock(): void {
    if (!this.shown) return;
    const { pet, buff } = this.shown;
    PetHelper.ins.changeSuccinctLock(pet, Number(buff.key), !buff.isLock);
  }
}
