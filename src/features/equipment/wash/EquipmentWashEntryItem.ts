import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { EquipmentModule } from '../EquipmentModule';
import type { EquipmentVoData } from '../EquipmentVoData';
import { equipmentRandomMinAndMaxAtrr } from '../soulAttrs';
import { askToSaveWash } from './askToSaveWash';

const LOCK = { x: -264, y: 0, w: 44, h: 44 };

const EquipmentWashEntryItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 632, h: 104, stretch: true }),
    curAttrTF: label('', { x: -208, y: 16, w: 224, size: TypeSize.large, align: 'left' }),
    rangeTF: label('', { x: -208, y: -22, size: TypeSize.small, color: Look.fadedInk, align: 'left' }),
    arrowImg: image('arrow', { x: 40, y: 0, w: 24, h: 32 }),
    washAttrTF: label('', { x: 184, y: 0, w: 224, size: TypeSize.large }),
    maskImg: image('ui_mask', { x: 164, y: 0, w: 288, h: 88, stretch: true, alpha: 0.25 }),
    lockDiImg: image('', { ...LOCK, w: 72, h: 72, stretch: true }),
    lockImg: image('img_qh_suo', LOCK),
    unLockImg: image('img_qh_jiesuo', { ...LOCK, alpha: 0.5 }),
  },
  { w: 632, h: 104 },
);

/** One random entry of the soul in the wash slot, with its lock, beside what the wash has made of it. */
@component('EquipmentWashEntryItem')
export class EquipmentWashEntryItem extends EquipmentWashEntryItemH {
  private soulId: Id = 0;
  private index = 0;
  private onChange: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.lockDiImg, this.toggleLock, true);
  }

  setData(soul: EquipmentVoData, index: number, onChange: () => void): void {
    const isLocked = soul.isWashItemSuoState(index);
    const current = soul.randomAttrs[index];
    const candidate = isLocked ? undefined : soul.washRandomAttrs[index];
    const range = equipmentRandomMinAndMaxAtrr(soul, index, current?.type ?? '');
    this.soulId = soul.id;
    this.index = index;
    this.onChange = onChange;
    this.curAttrTF.text = current ? AttributeMgr.getAttrStr([current]).join() : '';
    this.rangeTF.text = range.map((attr) => AttributeMgr.getAlterTrans(attr, false, undefined, 2)[1]).join('～');
    this.washAttrTF.text = candidate ? AttributeMgr.getAttrStr([candidate]).join() : '更改随机属性';
    this.washAttrTF.fontColor = candidate ? Look.cinnabar : Look.fadedInk;
    this.bgImg.skin = isLocked ? 'img_qh_xilian_dk_new_06' : 'img_qh_xilian_dk_new_05';
    this.lockDiImg.skin = isLocked ? 'img_qh_xilian_dk_new_09' : 'img_qh_xilian_dk_new_08';
    this.lockImg.visible = this.maskImg.visible = isLocked;
    this.unLockImg.visible = !isLocked;
  }

  private toggleLock(): void {
    const soul = EquipmentModule.ins.getEquipmentVo(this.soulId);
    if (soul?.hasWaitingWash) {
      askToSaveWash(soul.id);
      return;
    }
    soul?.setWashSuoState(this.index);
    this.onChange?.();
  }
}
