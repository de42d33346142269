import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { FriendHelper } from '../FriendHelper';
import { SocialityModule } from '../SocialityModule';
import { SocialityMsg } from '../SocialityMsg';
import { FriendAddViewH } from './FriendAddView.h';

/** Finds new friends: by the server's advice, or by name. */
@component('FriendAddView')
export class FriendAddView extends FriendAddViewH {
  override onInit(): void {
    this.searchInput.node.on(ControlEvent.TEXT_CHANGED, this, this.onTyped);
    this.searchInput.node.on(ControlEvent.EDITING_RETURN, this, this.search);
    void this.refresh();
  }

  override regView(): void {
    this.regViewFun(SocialityModule.ins, SocialityMsg.APPLY, this.showRecommended);
    this.regViewFun(SocialityModule.ins, SocialityMsg.AGREE_APPLY, () => this.playerList.reload());
  }

  override onShow(): void {
    this.addClick(this.refreshBtn, this.refresh);
    this.addClick(this.addAllBtn, () => FriendHelper.ins.oneKeyAddFriend(SocialityModule.ins.recommends.all));
    this.addClick(this.searchBtn, this.search);
    this.addClick(this.clearBtn, this.clearInput);
    this.showRecommended();
  }

  override onHide(): void {
    this.clearInput();
  }

  private showRecommended(): void {
    this.titleTF.text = '好友推荐';
    this.playerList.array = SocialityModule.ins.recommends.all;
  }

  private async refresh(): Promise<void> {
    const { text } = this.searchInput;
    await SocialityModule.ins.getRecommendList(true);
    // The player may look at another one by now.
    if (!this.isValid || this.searchInput.text !== text) return;
    this.showRecommended();
    this.playerList.scrollTo(0);
  }

  private async search(): Promise<void> {
    const name = this.searchInput.text;
    if (!name) {
      App.tips.toast('请输入搜索内容');
      return;
    }
    const found = await FriendHelper.ins.searchPlayer(name);
    // Without an answer it isn't known whether there is such a player.
    if (found === undefined || !this.isValid || this.searchInput.text !== name) return;
    if (!found) {
      App.tips.toast('未找到该玩家');
      return;
    }
    this.titleTF.text = '搜索结果';
    this.playerList.array = [found];
    this.playerList.scrollTo(0);
  }

  private clearInput(): void {
    this.searchInput.text = '';
  }

  private onTyped(): void {
    if (!this.searchInput.text) this.showRecommended();
  }
}
