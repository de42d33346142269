import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { LoginModel } from '#login/servers/LoginModel';
import { GuardConfigValueLO as Value } from '#tables/convoy/GuardConfigValueLO';
import { Look, LookPicture } from '#ui/layout/look';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { NXImage } from '#ui/widgets/NXImage';
import { type ConvoyPhase, periodText } from '../ConvoySeason';
import { GuardModule, type Qualification } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardNetCmd } from '../GuardNetCmd';
import { GuardEnterScene } from '../road/GuardEnterScene';
import { GuardMainViewH } from './GuardMainView.h';
import { GuardRecordWin } from './GuardRecordWin';

const SHOWN_SERVERS = 2;
/** What the gate says; only an open one leads to the road. */
const GATE: Readonly<Record<ConvoyPhase, string>> = {
  closed: '',
  signUp: '报名中',
  prepare: '备战',
  open: '进入',
  truce: '结算',
};

/** The season of the convoys: its dates, who takes part, and the gate to the road. */
@component('GuardMainView')
export class GuardMainView extends GuardMainViewH {
  /** Opens only during a season; otherwise a toast says when the next begins. */
  static override openUI(): void {
    if (GuardModule.ins.isShow(true)) super.openUI();
  }

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.fellowRole.scaleX = -this.fellowRole.scaleX;
    this.addClick(this.goBtn, this.enter);
    this.addClick(this.recordBtn, () => GuardRecordWin.openUI());
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    const { ins } = GuardModule;
    this.regViewFun(ins, Object.values(GuardMsg), this.updateView);
    watchActivities(this, this.updateView);
  }

  override onShow(): void {
    GuardNetCmd.ins.reqGuardModuleInfo();
    this.guardRole.standAs({ URL: 'role_qiangke_nan' });
    this.fellowRole.standAs({ URL: 'role_daoke_nv' });
    this.updateView();
  }

  private get isOpen(): boolean {
    return GuardModule.ins.season.phase === 'open' && GuardModule.ins.qualification === 'qualified';
  }

  private updateView(): void {
    const { season, challengeRed } = GuardModule.ins;
    if (!season.isRunning) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    const names = season.serverIds.slice(0, SHOWN_SERVERS).map((id) => LoginModel.ins.getServerVoByAgentId(id)?.name);
    this.activityTimeTF.text = periodText(season.startTime, season.endTime);
    this.dayTimeTF.text = `每日活动时间：${Value.DAILY_OPEN_HOURS ?? 0}:00-${Value.DAILY_END_HOURS ?? 0}:00`;
    this.areaTF.text = `参与位面：${names.filter(Boolean).join('，')}`;
    this.conTF.text = `帮派排名前${Value.QUALIFICATION_SIZE ?? 0}获得资格`;
    this.goRedImg.visible = this.isOpen && challengeRed;
    this.stateTimeTF.setTemplate(`${season.phaseText}：$1`);
    this.stateTimeTF.set(season.phaseEndTime, () => this.updateView());
    this.showGate();
  }

  /** Shows whether the player may go in, and if not, why. */
  private showGate(): void {
    const { season, qualification } = GuardModule.ins;
    // Whether the guild is among the best is known when the enrolment has ended.
    const isSignUp = season.phase === 'signUp';
    const isLeftOut = isSignUp ? ['guildless', 'newcomer'].includes(qualification) : qualification !== 'qualified';
    this.descTF.text = isSignUp && !isLeftOut ? '' : refusalOf(qualification);
    this.goBtn.text = isLeftOut ? '无资格' : GATE[season.phase];
    this.goBtn.gray = isLeftOut || season.phase === 'truce';
    (this.goBtn.getComponent(NXImage) as NXImage).skin = this.isOpen ? LookPicture.mainButton : LookPicture.button;
    if (this.goBtn.label) this.goBtn.label.fontColor = this.isOpen ? Look.paper : Look.ink;
  }

  private enter(): void {
    if (this.isOpen) GuardEnterScene.openUI();
  }
}

function refusalOf(qualification: Qualification): string {
  if (qualification === 'guildless') return '加入帮派后才可参与活动';
  if (qualification === 'newcomer') return `加入帮派≤${Value.JOIN_COPRS_MIN_TIME ?? 0}小时，暂无本次活动资格`;
  return qualification === 'unqualified' ? '暂无本次活动资格' : '';
}
