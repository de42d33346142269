import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsModule } from '../CorpsModule';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';
import { offerConditions } from '../found/conditionMenu';
import { type JoinCondition, joinConditionOf, termsOf } from '../guildRules';

const CorpsConSetWinH = bind(CBaseWin, {
  titleTF: title('审核设置'),
  hintTF: label('何人可入我帮', { color: Look.fadedInk }),
  conMenu: view(() => CommonSelectMenuButton),
  sureBtn: button('确定', { main: true }),
});

/** Sets how the guild takes newcomers. */
@component('CorpsConSetWin')
export class CorpsConSetWin extends CorpsConSetWinH {
  private condition: JoinCondition | undefined;

  static override openUI(): void {
    if (CorpsHelper.checkApplyCon()) super.openUI();
    else App.tips.toast('权限不足');
  }

  override regView(): void {
    closeWithGuild(this);
  }

  override onShow(): void {
    const { corpsVo } = CorpsModule.ins;
    this.addClick(this.sureBtn, this.take);
    if (!corpsVo) return;
    this.condition = joinConditionOf(corpsVo);
    offerConditions(this.conMenu, this.condition, (condition) => {
      this.condition = condition;
    });
  }

  private take(): void {
    // The office may have gone to another member.
    if (!CorpsHelper.checkApplyCon()) App.tips.toast('权限不足');
    else if (this.condition) CorpsNetCmd.ins.reqApplyLimit(termsOf(this.condition));
    this.closeSelf();
  }
}
