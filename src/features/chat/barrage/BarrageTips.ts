import { component } from '#engine/scene/ClassRegistry';
import { SocialityNetCmd } from '#features/friends/SocialityNetCmd';
import type { Id } from '#framework/requests/Commands';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button } from '#ui/layout/pieces';
import { Direction } from '#ui/tips/Direction';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { BarrageMgr } from './BarrageMgr';

export type BarrageChoice = 'ADD' | 'SHIELD';

const DEED = { w: 176, h: 72, size: TypeSize.normal };

const BarrageTipsH = bind(
  CBaseView,
  { addBtn: button('添加好友', DEED), shieldBtn: button('屏蔽弹幕', DEED) },
  { frame: 'tips', flow: 'row', w: 424 },
);

/** What can be done about the sender of a bullet. */
@component('BarrageTips')
export class BarrageTips extends BarrageTipsH {
  override autodestroy = false;
  readonly direction = Direction.CENTER;
  private playerId: Id = 0;
  private choice: BarrageChoice | undefined;
  private onDone: ((choice?: BarrageChoice) => void) | undefined;

  override onShow(): void {
    this.addClick(this.addBtn, () => this.choose('ADD'));
    this.addClick(this.shieldBtn, () => this.choose('SHIELD'));
  }

  override onHide(): void {
    this.onDone?.(this.choice);
    this.onDone = undefined;
  }

  /** `onDone` hears the choice when the tips go; nothing when there was none. */
  setData(playerId: Id, onDone: (choice?: BarrageChoice) => void): void {
    this.playerId = playerId;
    this.onDone = onDone;
    this.choice = undefined;
  }

  private choose(choice: BarrageChoice): void {
    this.choice = choice;
    if (choice === 'SHIELD') BarrageMgr.ins.blockPlayer(this.playerId);
    else if (this.playerId) SocialityNetCmd.ins.applyFriend([this.playerId]);
    TipsMgr.ins.removeStackOnce();
  }
}
