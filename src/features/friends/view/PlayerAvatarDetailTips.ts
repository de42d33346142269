import { component } from '#engine/scene/ClassRegistry';
import type { Label } from '#engine/text/Label';
import { RichText } from '#engine/text/RichText';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { Look } from '#ui/layout/look';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { NXImage } from '#ui/widgets/NXImage';
import { SocialityModule } from '../SocialityModule';
import { SocialityMsg } from '../SocialityMsg';
import { SocialityNetCmd } from '../SocialityNetCmd';
import { PlayerAvatarDetailTipsH } from './PlayerAvatarDetailTips.h';
import { SocialityPopWin } from './SocialityPopWin';

declare module '#model/openView' {
  interface Views {
    PlayerAvatarDetailTips: typeof PlayerAvatarDetailTips;
  }
}

/** Another player in short, and what one can do about them. */
@component('PlayerAvatarDetailTips')
export class PlayerAvatarDetailTips extends PlayerAvatarDetailTipsH {
  override autodestroy = false;
  /** Null until the player's record has arrived: before that the buttons do nothing. */
  private data: OtherPlayerInfo | null = null;
  private askedId: number | string = 0;

  override regView(): void {
    followReconnection(this, () => this.data || this.fetch());
    // The other player may end a friendship or agree to one, and the buttons follow that.
    this.regViewFun(SocialityModule.ins, Object.values(SocialityMsg), () => this.data && this.showPlayer(this.data));
  }

  override onShow(): void {
    this.addClick(this.detailBtn, this.openDetails);
    this.addClick(this.privateBtn, () => App.tips.toast('敬请期待'));
    this.addClick(this.addBlackBtn, this.changeBlacklist);
    this.addClick(this.addFriendBtn, this.changeFriend);
  }

  setData(playerId: number | string): Promise<void> {
    this.askedId = playerId;
    this.data = null;
    this.nameTF.text = this.levelTF.text = this.corpsNameTF.text = '';
    this.avatar.setAvatar(null);
    return this.fetch();
  }

  private async fetch(): Promise<void> {
    const playerId = this.askedId;
    const player = await PlayerModule.ins.viewOther(playerId);
    // The tips may show another player by now.
    if (!this.isValid || this.askedId !== playerId) return;
    this.data = player;
    this.showPlayer(player);
  }

  private showPlayer({ playerBaseVo, corpsInfo }: OtherPlayerInfo): void {
    const { id, name, level } = playerBaseVo;
    const isFriend = SocialityModule.ins.isFriend(id);
    this.corpsNameTF.text = corpsInfo?.name ?? '无';
    this.nameTF.text = name;
    this.levelTF.text = String(level);
    this.avatar.setAvatar(playerBaseVo);
    this.showFriend(isFriend);
    this.addBlackBtn.text = SocialityModule.ins.isInBlackList(id) ? '移除黑名单' : '加入黑名单';
  }

  private showFriend(isFriend: boolean): void {
    const button = this.addFriendBtn;
    button.text = isFriend ? '删除好友' : '添加好友';
    (button.label as Label).fontColor = isFriend ? '#6E3B3B' : Look.ink;
    (button.getComponent(NXImage) as NXImage).skin = isFriend ? 'img_btn_red01' : 'img_btn_yellows01';
  }

  private openDetails(): void {
    PlayerInfoWin.openUI(this.askedId, WindowMgr.frontLayer);
    this.close();
  }

  private changeBlacklist(): void {
    const id = this.data?.playerBaseVo.id;
    if (id === undefined) return;
    if (SocialityModule.ins.isSlef(id)) {
      App.tips.toast('不能添加自己为黑名单');
      return;
    }
    if (SocialityModule.ins.isInBlackList(id)) SocialityNetCmd.ins.removeBlacklist(id);
    else {
      const end = SocialityModule.ins.isFriend(id) ? '<br/>你们将不再是好友' : '';
      this.ask(`是否将对方加入黑名单？${end}`, '添加黑名单', () => SocialityNetCmd.ins.addToBlacklist(id));
    }
    this.close();
  }

  private changeFriend(): void {
    const id = this.data?.playerBaseVo.id;
    if (id === undefined) return;
    if (SocialityModule.ins.isFriend(id))
      this.ask('是否删除好友？', '删除好友', () => SocialityNetCmd.ins.removeFriend(id));
    else SocialityNetCmd.ins.applyFriend([id]);
    this.close();
  }

  private ask(question: string, title: string, onYes: () => void): void {
    const name = RichText.escape(this.data?.playerBaseVo.name ?? '');
    const text = `<color=${Look.cinnabar}>${name}</color><br/>${question}`;
    const onAnswer = (isSure: boolean) => isSure && onYes();
    SocialityPopWin.openOn(WindowMgr.frontLayer, text, title, onAnswer);
  }

  private close(): void {
    TipsMgr.ins.removeStackOnce();
  }
}
