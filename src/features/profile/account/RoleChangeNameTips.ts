import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { TimerMgr } from '#framework/time/TimerMgr';
import { TextCheckScene, WordFilter } from '#framework/words/WordFilter';
import { followReconnection } from '#login/account/followReconnection';
import { SdkFacade } from '#login/channel/SdkFacade';
import { CostItemComp } from '#model/cell/CostItemComp';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerNetCmd } from '#model/player/PlayerNetCmd';
import { PlayerConfigValueLO } from '#tables/player/PlayerConfigValueLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, editBox, label, title, view } from '#ui/layout/pieces';
import { faultOfName } from './nameRules';

declare module '#model/openView' {
  interface Views {
    RoleChangeNameTips: typeof RoleChangeNameTips;
  }
}

const RoleChangeNameTipsH = bind(CBaseWin, {
  titleTF: title('更改名号'),
  input: editBox('请输入新的名号', { w: 480, size: TypeSize.large }),
  descTxt: label('', { w: 560, color: Look.fadedInk }),
  costBox: view(() => CostItemComp),
  changeBtn: button('确认更改', { main: true }),
});

/** Takes a new name. The reply closes it. */
@component('RoleChangeNameTips')
export class RoleChangeNameTips extends RoleChangeNameTipsH {
  /** How often the player had renamed when the price was shown. */
  private shownRenameNum = 0;

  override regView(): void {
    followReconnection(this, this.closeIfRenamed);
  }

  override onShow(): void {
    const cost = priceOfRename();
    const [, widest] = PlayerConfigValueLO.PLAYER_NAME_LIMIT ?? [];
    this.shownRenameNum = PlayerModule.ins.renameNum;
    this.addClick(this.changeBtn, this.change);
    this.input.text = '';
    // A Chinese character counts twice.
    if (widest) this.input.placeholder = `新的名号，最多${Math.floor(widest / 2)}个字`;
    this.descTxt.text = `首次更改免费，修改姓名有${PlayerConfigValueLO.RESET_NAME_CD_TIME / 24}天冷却时间`;
    this.costBox.visible = !!cost;
    if (cost) this.costBox.setCost(cost);
    fitView(this.node);
  }

  /** The reply to a rename may have been lost with the line: another tap would look free and be charged. */
  private closeIfRenamed(): void {
    if (PlayerModule.ins.renameNum !== this.shownRenameNum) this.closeSelf();
  }

  private async change(): Promise<void> {
    const name = this.input.text;
    if (!SdkFacade.checkFlag(ChannelFlag.SH_ON) && (PlayerModule.ins.renameTime ?? 0) >= TimerMgr.time) {
      App.tips.toast('3日内已经更改过名字了');
      return;
    }
    if (priceOfRename()?.isEnough(true) === false) return;
    const unlock = PlayerNetCmd.ins.renameLock.take();
    if (!unlock) return;
    const { renameNum } = PlayerModule.ins;
    const fault = faultOfName(name) ?? (await faultOfWords(name));
    unlock();
    if (fault) App.tips.toast(fault);
    // A check that outlasts the lock must not follow another rename: that one would be charged.
    else if (renameNum === PlayerModule.ins.renameNum) PlayerNetCmd.ins.rename(name);
  }
}

/** The first rename is free. */
function priceOfRename() {
  return PlayerModule.ins.renameNum > 0 ? PlayerConfigValueLO.PLAYER_RENAME_COSTS : undefined;
}

async function faultOfWords(name: string): Promise<string | undefined> {
  if (await WordFilter.isForbidden(name, TextCheckScene.info)) return '不能包含敏感词汇';
  const answer = await SdkFacade.msgSecCheck(name, TextCheckScene.info);
  return answer?.result === false ? '内容含有敏感词汇' : undefined;
}
