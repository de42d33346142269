import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/DateUtil';
import { Deadline } from '#framework/Deadline';
import { TimerMgr } from '#framework/TimerMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label, progress } from '#ui/layout/pieces';
import type { SuperPetIncubateVoData } from '../SuperPetIncubateVoData';

const SuperPetHatchBarH = bind(
  CBaseView,
  {
    proBar: progress({ fill: true }),
    timeTF: label('', { over: true, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 200, h: 72 },
);

/** How far an egg is, and the time that is left. */
@component('SuperPetHatchBar')
export class SuperPetHatchBar extends SuperPetHatchBarH {
  private readonly deadline = new Deadline();

  override onHide(): void {
    this.stop();
  }

  show(den: SuperPetIncubateVoData): void {
    this.stop();
    const draw = () => this.draw(den);
    draw();
    if (!den.isIncubateFinshed) this.deadline.set(den.endTime, draw, draw);
  }

  stop(): void {
    this.deadline.clear();
  }

  private draw({ endTime, incubateTime }: SuperPetIncubateVoData): void {
    const leftMs = endTime - TimerMgr.time;
    this.timeTF.text = leftMs > 0 ? DateUtil.chineseCountDown(leftMs) : '已完成';
    this.proBar.progress = leftMs > 0 ? 1 - leftMs / (incubateTime * 1000) : 1;
  }
}
