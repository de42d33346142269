import { component } from '#engine/scene/ClassRegistry';
import type { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { Look } from '#ui/layout/look';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { NXImage } from '#ui/widgets/NXImage';
import { lateModel } from '../../lateModel';
import { openView } from '../../openView';
import { PlayerModule } from '../../player/PlayerModule';
import type { Avatar } from '../../player/view/PlayerHead';
import { PlayerAvatarDetailTipsH } from './PlayerAvatarDetailTips.h';

interface OtherPlayer {
  readonly playerBaseVo: Avatar & { readonly name: string; readonly level: number };
  readonly corpsInfo?: { readonly name: string } | null;
}

interface Friends {
  isFriend(playerId: number | string): boolean;
  isInBlackList(playerId: number | string): boolean;
}

interface FriendRequests {
  applyFriend(playerIds: readonly (number | string)[]): void;
  removeFriend(playerId: number | string): void;
  addToBlacklist(playerId: number | string): void;
  removeBlacklist(playerId: number | string): void;
}

/** Another player in short, and what one can do about them. */
@component('PlayerAvatarDetailTips')
export class PlayerAvatarDetailTips extends PlayerAvatarDetailTipsH {
  override autodestroy = false;
  /** Null until the player's record has arrived: before that the buttons do nothing. */
  private data: OtherPlayer | null = null;
  private askedId: number | string = 0;

  override onShow(): void {
    this.addClick(this.detailBtn, this.openDetails);
    this.addClick(this.privateBtn, () => App.tips.toast('敬请期待'));
    this.addClick(this.addBlackBtn, this.changeBlacklist);
    this.addClick(this.addFriendBtn, this.changeFriend);
  }

  async setData(playerId: number | string): Promise<void> {
    this.askedId = playerId;
    this.data = null;
    this.nameTF.text = this.levelTF.text = this.corpsNameTF.text = '';
    this.avatar.setAvatar(null);
    const player = (await PlayerModule.ins.viewOther(playerId)) as OtherPlayer;
    // The tips may show somebody else by now.
    if (!this.isValid || this.askedId !== playerId) return;
    this.data = player;
    this.showPlayer(player);
  }

  private showPlayer({ playerBaseVo, corpsInfo }: OtherPlayer): void {
    const { id, name, level } = playerBaseVo;
    const isFriend = this.friends?.isFriend(id) ?? false;
    this.corpsNameTF.text = corpsInfo?.name ?? '无';
    this.nameTF.text = name;
    this.levelTF.text = String(level);
    this.avatar.setAvatar(playerBaseVo);
    this.showFriend(isFriend);
    this.addBlackBtn.text = this.friends?.isInBlackList(id) ? '移除黑名单' : '加入黑名单';
  }

  private showFriend(isFriend: boolean): void {
    const button = this.addFriendBtn;
    button.text = isFriend ? '删除好友' : '添加好友';
    (button.label as Label).fontColor = isFriend ? Look.paper : Look.ink;
    (button.getComponent(NXImage) as NXImage).skin = isFriend ? 'img_btn_red01' : 'img_btn_yellows01';
  }

  private openDetails(): void {
    openView('PlayerInfoWin', this.askedId);
    this.close();
  }

  private changeBlacklist(): void {
    const id = this.data?.playerBaseVo.id;
    if (id === undefined) return;
    if (String(id) === String(PlayerModule.ins.id)) {
      App.tips.toast('不能添加自己为黑名单');
      return;
    }
    if (this.friends?.isInBlackList(id)) this.requests?.removeBlacklist(id);
    else ask('是否将对方加入黑名单？', '添加黑名单', () => this.requests?.addToBlacklist(id));
    this.close();
  }

  private changeFriend(): void {
    const id = this.data?.playerBaseVo.id;
    if (id === undefined) return;
    if (this.friends?.isFriend(id)) ask('是否删除好友？', '删除好友', () => this.requests?.removeFriend(id));
    else this.requests?.applyFriend([id]);
    this.close();
  }

  private close(): void {
    TipsMgr.ins.removeStackOnce();
  }

  private get friends(): Friends | undefined {
    return lateModel<Friends>('SocialityModule');
  }

  private get requests(): FriendRequests | undefined {
    return lateModel<FriendRequests>('SocialityNetCmd');
  }
}

/** The window answers once more, with false, when it closes. */
function ask(text: string, title: string, onYes: () => void): void {
  openView('SocialityPopWin', text, title, (isSure: boolean) => {
    if (isSure) onYes();
  });
}
