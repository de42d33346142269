import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, label, list, row, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import type { TeamBaseModule } from '../TeamBaseModule';
import { TeamRecordType } from '../TeamModuleRecords';
import { TeamMsg } from '../TeamMsg';
import { TeamNetCmd } from '../TeamNetCmd';
import { TeamApplicantRow } from './TeamApplicantRow';

const TeamApplyViewH = bind(
  CBaseView,
  {
    applyList: list(() => TeamApplicantRow, { empty: '暂无申请，去频道招募侠士吧' }),
    bottomBox: row(
      { gap: 24 },
      {
        autoBox: row({ gap: 0 }, { autoAgreeBtn: view(() => SelectCheckItem), autoTF: label('自动同意') }),
        oneKeyBtn: button('一键同意', { main: true }),
      },
    ),
  },
  { w: 560, h: 800 },
);

/** A tab for the captain: who wants to join. */
@component('TeamApplyView')
export class TeamApplyView extends TeamApplyViewH {
  private mode!: TeamBaseModule;

  override onInit(): void {
    this.applyList.renderHandler = (item) => item.show(this.mode);
    this.addClick(this.oneKeyBtn, this.agreeAll);
  }

  onUpdate(mode: TeamBaseModule): void {
    this.mode = mode;
    this.regViewFun(mode, TeamMsg.UPDATE_TEAM, this.showApplicants);
    this.autoAgreeBtn.setHandler(this, this.setAutoAgree);
    mode.recordMap.clear(TeamRecordType.REFUSE);
    TeamNetCmd.ins.getApplyList(mode);
    this.showApplicants();
  }

  private showApplicants(): void {
    this.applyList.array = [...this.mode.applyMap.getValues()];
    this.oneKeyBtn.gray = this.mode.applyMap.length === 0;
    this.autoAgreeBtn.isDefault = !!this.mode.team?.vo.autoAgree;
  }

  /** The tick follows the reply. */
  private setAutoAgree(isOn: boolean): void {
    this.autoAgreeBtn.isDefault = !isOn;
    if (this.mode.team) TeamNetCmd.ins.setAutoAgree(this.mode, isOn);
  }

  private agreeAll(): void {
    const { team, applyMap, recordMap } = this.mode;
    if (!team) return;
    const isAnswered = (id: number | string) =>
      recordMap.has(TeamRecordType.ACCEPT, id) || recordMap.has(TeamRecordType.REFUSE, id);
    const waiting = applyMap.getValues().flatMap(({ id }) => (isAnswered(id) ? [] : id));
    if (waiting.length > 0) TeamNetCmd.ins.agree(this.mode, waiting);
    else App.tips.toast('暂无申请');
  }
}
