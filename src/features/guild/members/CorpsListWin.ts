import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, list, row, title } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { CorpsCreateWin } from '../found/CorpsCreateWin';
import { coolDownText } from '../guildRules';
import { CorpsScene } from '../hall/CorpsScene';
import { CorpsListItem } from './CorpsListItem';
import { CorpsOtherInfoWin } from './CorpsOtherInfoWin';
import { CorpsPages } from './CorpsPages';
import { searchBox } from './searchBox';

const CorpsListWinH = bind(CBaseWin, {
  titleTF: title('加入帮派'),
  searchBox,
  corpsList: list(() => CorpsListItem, { h: 760, empty: '没有这样的帮派，换个名字试试' }),
  bottomBox: row({ gap: 24 }, { createBtn: button('创建帮派'), applyBtn: button('一键申请', { main: true }) }),
});

/** The guilds for a player who has none. When one takes the player in, its scene opens. */
@component('CorpsListWin')
export class CorpsListWin extends CorpsListWinH {
  private pages!: CorpsPages;

  static override openUI(): void {
    if (CorpsModule.ins.isOpen()) super.openUI();
  }

  override onInit(): void {
    this.pages = new CorpsPages(this.corpsList);
    this.searchInput.node.on(ControlEvent.EDITING_RETURN, this, this.search);
  }

  override regView(): void {
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_JOIN, this.enterGuild);
    this.regViewFun(CorpsModule.ins, [CorpsMsg.APPLY_INFO, CorpsMsg.CORPS_MY_INFO_UP], this.redraw);
    followReconnection(this, this.search);
  }

  override onShow(): void {
    this.addClick(this.searchBtn, this.search);
    this.addClick(this.createBtn, () => CorpsCreateWin.openUI());
    this.addClick(this.applyBtn, this.applyToMany);
    this.pages.begin();
  }

  override onHide(): void {
    this.searchInput.text = '';
  }

  /** For guides. */
  getApplyBtn() {
    return this.applyBtn;
  }

  private search(): void {
    this.pages.begin(this.searchInput.text);
  }

  private applyToMany(): void {
    const reason = coolDownText(CorpsModule.ins.me?.exitTime);
    if (reason) App.tips.toast(reason);
    else CorpsNetCmd.ins.oneKeyApply();
  }

  private redraw(): void {
    this.corpsList.reload();
  }

  private enterGuild(): void {
    CorpsOtherInfoWin.closeUI();
    this.closeSelf();
    CorpsScene.openUI();
  }
}
