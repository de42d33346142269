import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsBusinessNetCmd } from '../treasure/CorpsBusinessNetCmd';
import { CorpsNoticeMgr } from './CorpsNoticeMgr';

const CALL = '一键集结';

const CorpsGatherBtnH = bind(
  CBaseView,
  { gatherBtn: button(CALL, { w: 168, h: 72, size: TypeSize.normal }) },
  { w: 168, h: 72 },
);

/** Calls the guild to an activity. Only officers see it, and only while there is something to call to. */
@component('CorpsGatherBtn')
export class CorpsGatherBtn extends CorpsGatherBtnH {
  private kind = '';
  private readonly deadline = new Deadline();

  override regView(): void {
    this.regViewFun(CorpsNoticeMgr.ins, CorpsNoticeMgr.CORP_NOTICE_COOL_TIME_UPDATE, this.draw);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_MENBERS_UP, this.draw);
  }

  override onShow(): void {
    this.addClick(this.gatherBtn, this.call);
    this.draw();
  }

  /** The activity's UI id. */
  setKind(kind: string): void {
    this.kind = kind;
    this.draw();
  }

  override onHide(): void {
    this.deadline.clear();
  }

  private draw(): void {
    const { ins } = CorpsNoticeMgr;
    const [changeTime, coolTime] = [ins.noticeRefreshStateTime(this.kind), ins.coolTime(this.kind)];
    const next = Math.min(...[changeTime, coolTime].filter((time) => time > TimerMgr.time));
    this.gatherBtn.visible = ins.btnIsShow(this.kind);
    this.tick();
    if (Number.isFinite(next))
      this.deadline.set(
        next,
        () => this.draw(),
        () => this.tick(),
      );
    else this.deadline.clear();
  }

  private tick(): void {
    const left = CorpsNoticeMgr.ins.coolTime(this.kind) - TimerMgr.time;
    this.gatherBtn.gray = left > 0;
    this.gatherBtn.text = left > 0 ? DateUtil.chineseCountDown(left) : CALL;
  }

  private call(): void {
    if (CorpsNoticeMgr.ins.coolTime(this.kind) <= TimerMgr.time) CorpsBusinessNetCmd.ins.corpsNotice(this.kind);
  }
}
