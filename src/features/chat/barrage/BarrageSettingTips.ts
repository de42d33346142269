import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, image } from '#ui/layout/pieces';
import { BarrageMgr, BarrageSettingType } from './BarrageMgr';

const CHOICE = { w: 288, h: 72, size: TypeSize.normal };
const mark = () => image('ui_tick', { x: -108, y: 0, w: 36, h: 36 });

const BarrageSettingTipsH = bind(
  CBaseView,
  {
    allBtn: button('全部可见', CHOICE, { allImg: mark() }),
    friendBtn: button('仅看好友', CHOICE, { friendImg: mark() }),
    closeBtn: button('关闭弹幕', CHOICE, { closeImg: mark() }),
  },
  { frame: 'tips', w: 336, gap: 8 },
);

/** Lets the player choose whose lines fly. */
@component('BarrageSettingTips')
export class BarrageSettingTips extends BarrageSettingTipsH {
  override autodestroy = false;

  override onShow(): void {
    this.addClick(this.allBtn, () => this.choose(BarrageSettingType.ALL_VISIBLE));
    this.addClick(this.friendBtn, () => this.choose(BarrageSettingType.FRIEND_ONLY));
    this.addClick(this.closeBtn, () => this.choose(BarrageSettingType.ALL_INVISIBLE));
  }

  setData(): void {
    const { settingType } = BarrageMgr.ins;
    this.allImg.visible = settingType === BarrageSettingType.ALL_VISIBLE;
    this.friendImg.visible = settingType === BarrageSettingType.FRIEND_ONLY;
    this.closeImg.visible = settingType === BarrageSettingType.ALL_INVISIBLE;
  }

  private choose(type: BarrageSettingType): void {
    BarrageMgr.ins.setSettingType(type);
    this.setData();
  }
}
