import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label, progress } from '#ui/layout/pieces';
import type { Wait } from './SpeedUpItem';

const WaitBarH = bind(
  CBaseView,
  {
    proBar: progress({ fill: true }),
    timeTF: label('', { over: true, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 200, h: 72 },
);

/** How far something is, and the time that is left. */
@component('WaitBar')
export class WaitBar extends WaitBarH {
  private readonly deadline = new Deadline();

  override onHide(): void {
    this.stop();
  }

  /** Without a known length the bar stays empty until the end. */
  show(wait: { readonly endTime: number; readonly totalMs: number }, onEnd?: () => void): void {
    const draw = () => {
      const leftMs = wait.endTime - TimerMgr.time;
      this.timeTF.text = leftMs > 0 ? DateUtil.chineseCountDown(leftMs) : '已完成';
      this.proBar.progress = leftMs > 0 ? Math.max(0, 1 - leftMs / (wait.totalMs || leftMs)) : 1;
    };
    const finish = () => {
      draw();
      onEnd?.();
    };
    this.stop();
    draw();
    if (wait.endTime > TimerMgr.time) this.deadline.set(wait.endTime, finish, draw);
  }

  /** Shows a wait in a window that shortens it. False when nothing is left of it, which the player is told. */
  showLeft(wait: Wait, redraw: () => void): boolean {
    const endTime = wait.endTime();
    if (endTime > TimerMgr.time) this.show({ endTime, totalMs: wait.totalMs }, redraw);
    else if (wait.endedText) App.tips.toast(wait.endedText);
    return endTime > TimerMgr.time;
  }

  stop(): void {
    this.deadline.clear();
  }
}
