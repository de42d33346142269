import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, label, list, row, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { CorpsPermissionType } from '../CorpsPermissionType';
import { memberCap } from '../guildRules';
import type { CorpsApplicant } from '../records';
import { CorpsApplyItem } from './CorpsApplyItem';

const CorpsApplyViewH = bind(
  CBaseView,
  {
    countBox: box(
      { w: 560, h: 72 },
      {
        numTF: label('', { x: -272, y: 0, w: 336, align: 'left' }),
        autoTF: label('自动同意', { x: 204, y: 0, w: 120, align: 'right', color: Look.fadedInk }),
        autoBox: view(() => SelectCheckItem, { x: 240, y: 0 }),
      },
    ),
    applyList: list(() => CorpsApplyItem, { empty: '暂无人申请，去世界频道招揽吧' }),
    bottomBox: row({ gap: 24 }, { rejectAllBtn: button('一键拒绝'), agreeAllBtn: button('一键同意', { main: true }) }),
  },
  { w: 560, h: 800 },
);

/** The applicants to the guild. */
@component('CorpsApplyView')
export class CorpsApplyView extends CorpsApplyViewH {
  override regView(): void {
    const { CORPS_APPLY_UP, CORPS_INFO_UP, CORPS_MENBERS_UP } = CorpsMsg;
    this.regViewFun(CorpsModule.ins, [CORPS_APPLY_UP, CORPS_INFO_UP, CORPS_MENBERS_UP], this.draw);
  }

  override onShow(): void {
    this.addClick(this.rejectAllBtn, () => CorpsNetCmd.ins.onKeyApproveApply(false));
    this.addClick(this.agreeAllBtn, () => CorpsNetCmd.ins.onKeyApproveApply(true));
    this.draw();
    CorpsNetCmd.ins.getCorpsApplyList();
  }

  private draw(): void {
    const { corpsVo, applyVoMap, memberNum } = CorpsModule.ins;
    if (!corpsVo) return;
    const canAnswer = CorpsHelper.hasPermissions(CorpsPermissionType.APPROVE_APPLY);
    this.autoBox.visible = this.autoTF.visible = canAnswer;
    this.bottomBox.visible = canAnswer && applyVoMap.length > 0;
    fitView(this.node);
    this.autoBox.isDefault = corpsVo.autoApprove;
    this.autoBox.setHandler(this, this.switchAuto);
    const cap = memberCap(corpsVo.level);
    this.numTF.text = `帮众：${memberNum}/${cap}　申请：${applyVoMap.length}/${cap}`;
    this.showApplicants([...applyVoMap.getValues()].sort((a, b) => b.fight - a.fight));
  }

  /** An applicant who comes, or whom another officer answers, moves the rows: a finger on its way meant none. */
  private showApplicants(applicants: CorpsApplicant[]): void {
    const before: CorpsApplicant[] = this.applyList.array;
    const isMoved = before.some(({ id }, place) => !isSameId(applicants[place]?.id, id));
    if (isMoved) CorpsNetCmd.ins.answerLock.holdUntilSeen();
    this.applyList.array = applicants;
  }

  /** The tick follows the guild's record, not the finger. */
  private switchAuto(autoApprove: boolean): void {
    this.draw();
    if (CorpsHelper.checkApplyCon()) CorpsNetCmd.ins.reqApplyLimit({ autoApprove, applyLevelLimit: 0 });
    else App.tips.toast('权限不足');
  }
}
