import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { windowEvents } from '#main/guides/guideScreen';
import { CBaseView } from '#ui/base/CBaseView';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { CorpsNoticeMgr, type CorpsNoticeVo } from './CorpsNoticeMgr';

const SIZE = { w: 496, h: 104 };
const LINE = { x: -232, w: 304, align: 'left', ...ON_PICTURE } as const;

const CorpsNoticeBarH = bind(
  CBaseView,
  {
    contentBox: backed(
      box(SIZE, {
        nameTF: label('', { ...LINE, y: 24, size: TypeSize.large, color: Look.gold }),
        timeTF: label('', { ...LINE, y: -20, h: 48 }),
        gatherBtn: button('前往', { x: 136, y: 0, w: 112, h: 72, size: TypeSize.normal }),
        gouBtn: box(
          { x: 216, y: 0, w: 56, h: 88 },
          {
            gouBgImg: image(LookPicture.field, { x: 0, y: 16, w: 48, h: 48, stretch: true }),
            gouImg: image('ui_tick', { x: 0, y: 16, w: 36, h: 36 }),
            gouTF: label('免扰', { x: 0, y: -24, w: 56, size: TypeSize.small, ...ON_PICTURE }),
          },
        ),
      }),
      LookPicture.plate,
    ),
  },
  SIZE,
);

/** On the main scene: an officer of the guild calls to an activity. */
@component('CorpsNoticeBar')
export class CorpsNoticeBar extends CorpsNoticeBarH {
  private call: CorpsNoticeVo | undefined;
  private readonly deadline = new Deadline();

  override regView(): void {
    this.regViewFun(CorpsNoticeMgr.ins, CorpsNoticeMgr.CORP_NOTICE_UPDATE, this.draw);
    this.regViewFun(WindowMgr.ins, windowEvents(), this.draw);
  }

  override onShow(): void {
    this.addClick(this.timeTF, this.join);
    this.addClick(this.gatherBtn, this.go);
    this.addClick(this.gouBtn, this.toggleMuted);
    this.draw();
  }

  override onHide(): void {
    this.deadline.clear();
  }

  /** Called by the main scene when it has come back into sight. */
  onSceneVisible(): void {
    this.draw();
  }

  private get hasBegun(): boolean {
    return !!this.call && this.call.startTime <= TimerMgr.time;
  }

  private draw(): void {
    const { ins } = CorpsNoticeMgr;
    this.call = ins.isInMainAndNotPopUp ? ins.nowCorpsNotice() : undefined;
    const { call } = this;
    this.contentBox.active = !!call;
    this.deadline.clear();
    if (!call) return;
    this.nameTF.text = `帮派召集：${call.name}`;
    this.gouImg.visible = ins.isGouState(call.type);
    this.tick();
    this.deadline.set(
      call.endTime,
      () => this.draw(),
      () => this.tick(),
    );
  }

  private tick(): void {
    if (!this.call) return;
    const left = DateUtil.chineseCountDown2(this.call.startTime - TimerMgr.time);
    this.timeTF.text = this.hasBegun ? '已开启，快来加入' : `距离活动开启还有${left}`;
  }

  private join(): void {
    if (this.call && this.hasBegun) MainUIMgr.ins.openFun(this.call.type);
  }

  private go(): void {
    if (this.hasBegun) this.join();
    else MainUIMgr.ins.openFun(UiId.CORPS_EXPEDITION);
  }

  private toggleMuted(): void {
    const { type } = this.call ?? {};
    if (!type) return;
    const mute = (isMuted: boolean) => {
      CorpsNoticeMgr.ins.setGouState(type, isMuted);
      this.draw();
    };
    if (CorpsNoticeMgr.ins.isGouState(type)) mute(false);
    else ConfirmWin.openTips('此次帮派活动通知将不再接受', () => mute(true));
  }
}
