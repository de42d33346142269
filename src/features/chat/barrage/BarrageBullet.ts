import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import { App } from '#framework/App';
import { STween } from '#framework/core/STween';
import type { Id } from '#framework/requests/Commands';
import { CBaseView } from '#ui/base/CBaseView';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import { wordsOf } from '../chatTexts';
import type { ChatEntry } from '../records';
import type { BarrageChoice } from './BarrageTips';
import { BarrageTips } from './BarrageTips';

/** Units in a millisecond. */
const SPEED = 0.195;
/** How far outside the lane a flight begins and ends. */
const MARGIN = { start: 50, end: 100 };

const BarrageBulletH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.plate, { w: 96, h: 44, alpha: 0.7, stretch: true }),
    contentTF: label('', { color: Look.paper }),
  },
  { flow: 'stack', w: 96, h: 50 },
);

/** A line in flight. It stands still under a finger; a tap shows its sender, a long press offers more. */
@component('BarrageBullet', 'NormalBarrageBullet')
export class BarrageBullet extends BarrageBulletH {
  private senderId: Id = 0;
  private tween: STween | undefined;
  private onEnd: (() => void) | undefined;
  private isAsking = false;

  override onInit(): void {
    const press = this.addComponent(LongPressBtn);
    press.onPointDown = () => this.tween?.pause();
    press.onClick = () => this.showSender();
    press.onLongPressDown = () => this.ask();
    for (const end of [NodeEvent.TOUCH_END, NodeEvent.TOUCH_CANCEL]) this.addListener(this, end, this.resume);
  }

  fly(entry: ChatEntry, laneWidth: number, onEnd: () => void): void {
    this.senderId = entry.source.id ?? 0;
    this.onEnd = onEnd;
    this.isAsking = false;
    this.visible = true;
    this.contentTF.text = `${entry.source.name || '系统'}：${wordsOf(entry).replace(/\s+/g, ' ')}`;
    this.w = this.bgImg.w = this.contentTF.w + 48;
    const way = laneWidth + this.w;
    this.x = way / 2 + MARGIN.start;
    this.tween = STween.to(this.node, { x: -way / 2 - MARGIN.end }, way / SPEED, null, () => this.remove());
  }

  /** Ends the flight, once. */
  remove(): void {
    const { onEnd } = this;
    this.tween?.clear();
    this.tween = this.onEnd = undefined;
    this.visible = false;
    onEnd?.();
  }

  private resume(): void {
    if (!this.isAsking) this.tween?.resume();
  }

  private showSender(): void {
    if (Number(this.senderId) > 0) PlayerInfoWin.openUI(this.senderId, WindowMgr.frontLayer);
    else App.tips.toast('神秘人无法查看');
  }

  private ask(): void {
    this.isAsking = true;
    void TipsMgr.show(this.node, BarrageTips, this.senderId, (choice?: BarrageChoice) => {
      this.isAsking = false;
      if (choice === 'SHIELD') this.remove();
      else this.resume();
    });
  }
}
