import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CostItemComp } from '#model/cell/CostItemComp';
import { type CorpsFlag, CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { PlayerModule } from '#model/player/PlayerModule';
import { CBaseWin } from '#ui/base/CBaseWin';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, editBox, label, row, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { applyLimitLos, coolDownText, type JoinCondition, termsOf } from '../guildRules';
import { CorpsFlagWin } from './CorpsFlagWin';
import { offerConditions } from './conditionMenu';
import { faultOfGuildName } from './faultOfGuildName';
import { defaultFlag } from './flagParts';

const CorpsCreateWinH = bind(CBaseWin, {
  titleTF: title('创建帮派'),
  flagBox: row(
    { gap: 32 },
    {
      flagView: view(() => CorpsFlagBaseCell, { scale: 1.6 }),
      changeBtn: button('更换旗帜'),
    },
  ),
  createNameTF: editBox('点击输入帮派名字', { w: 480, maxLength: 12 }),
  conditionBox: column(
    { gap: 8 },
    { conditionTF: label('入帮条件', { color: Look.fadedInk }), conMenu: view(() => CommonSelectMenuButton) },
  ),
  costView: view(() => CostItemComp),
  createBtn: button('创建帮派', { main: true }),
});

/** Founds a guild. */
@component('CorpsCreateWin')
export class CorpsCreateWin extends CorpsCreateWinH {
  private flag: CorpsFlag = { backgroundId: 0, colorId: 0, icon: 0 };
  private condition: JoinCondition | undefined;

  override regView(): void {
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_JOIN, this.closeSelf);
  }

  override onShow(): void {
    const cost = CorpsHelper.foundingCost;
    const [anybody] = applyLimitLos();
    this.createNameTF.text = '';
    this.showFlag(defaultFlag());
    this.condition = anybody;
    if (anybody) offerConditions(this.conMenu, anybody, (condition) => (this.condition = condition));
    this.costView.visible = !!cost;
    if (cost) this.costView.setCost(cost);
    this.addClick(this.changeBtn, () => CorpsFlagWin.openUI(this.flag, (flag) => this.showFlag(flag)));
    this.addClick(this.createBtn, this.create);
    fitView(this.node);
  }

  private showFlag(flag: CorpsFlag): void {
    this.flag = flag;
    this.flagView.setData(flag);
  }

  private async create(): Promise<void> {
    const name = this.createNameTF.text;
    const price = priceText();
    if (CorpsHelper.foundingCost?.isEnough() === false) {
      App.tips.toast(`需要${price}才能创建`);
      return;
    }
    if (PlayerModule.ins.vo.level < CorpsHelper.createLimitLv) {
      ConfirmWin.openTips1(`需要${CorpsHelper.createLimitLv}级才能创建帮派`);
      return;
    }
    const unlock = CorpsNetCmd.ins.nameLock.take();
    if (!unlock) return;
    const question = price ? `是否确认花费${price}创建帮派？` : '是否确认创建帮派？';
    const ask = ifStillHere(() => ConfirmWin.openTips(question, () => this.found(name)));
    const fault = await faultOfGuildName(name, true);
    unlock();
    if (fault) App.tips.toast(fault);
    else ask();
  }

  private found(name: string): void {
    const reason = coolDownText(CorpsModule.ins.me?.exitTime, true);
    if (CorpsHelper.foundingCost?.isEnough(true) === false) return;
    if (reason) App.tips.toast(reason);
    else if (this.condition) CorpsNetCmd.ins.createCorps(name, this.flag, termsOf(this.condition));
  }
}

/** Empty when founding is free. */
function priceText(): string {
  const cost = CorpsHelper.foundingCost?.item1st;
  return cost ? `${cost.amount}${cost.parser?.getName() ?? ''}` : '';
}
