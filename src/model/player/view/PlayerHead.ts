import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { lateView } from '../../openView';
import { IconConfig } from '../IconConfig';
import { PlayerModule } from '../PlayerModule';

const PlayerHeadH = bind(
  CBaseView,
  { headImg: image('', { x: 0, y: 0, w: 96, h: 96 }), frameImg: image('', { x: 0, y: 0, w: 112, h: 112 }) },
  { w: 112, h: 112 },
);

const NOBODY = -1;
const PLAIN_FRAME = 'img_txk02';

/** The portrait and frame in every record of a player. */
export interface Avatar {
  readonly id: number | string;
  readonly icon: number;
  readonly iconOutLine: number;
}

/** The portrait and frame under the names that chats, guilds and teams use. */
interface Speaker {
  readonly id: number | string;
  readonly photoId: number;
  readonly frameId: number;
}

/** A player's portrait in its frame. A tap shows more about the player. */
@component('PlayerHead', 'PlayerAvatar')
export class PlayerHead extends PlayerHeadH {
  playerId: number | string = NOBODY;

  override onShow(): void {
    this.addClick(this, this.openTips);
  }

  /** With false, taps go to what lies under the portrait. */
  set useClick(isOn: boolean) {
    this.node.isTouchPaused = !isOn;
  }

  setData(playerId: number | string, icon: number, frame: number): void {
    this.playerId = playerId;
    this.headImg.skin = IconConfig.get(icon)?.URL || 'yuan_1001';
    this.frameImg.skin = IconOutLineConfigLO.get(frame)?.url || PLAIN_FRAME;
  }

  setAvatar(player: Avatar | null | undefined): void {
    if (player) this.setData(player.id, player.icon, player.iconOutLine);
    else this.setData(NOBODY, NOBODY, NOBODY);
  }

  /** Without a speaker it shows the player's own portrait. */
  setChatData(speaker?: Speaker | null): this {
    if (speaker) this.setOtherData(speaker);
    else this.setMy();
    return this;
  }

  setOtherData({ id, photoId, frameId }: Speaker): void {
    this.setData(id, photoId, frameId);
  }

  setMy(): void {
    this.setAvatar(PlayerModule.ins.vo);
  }

  /** Shows any picture, for speakers that are no players. */
  setImage(picture?: string, playerId: number | string = NOBODY): void {
    this.playerId = playerId;
    this.headImg.skin = picture || 'img_tx01';
    this.frameImg.skin = PLAIN_FRAME;
  }

  /** Does what a tap does, for views that handle the touch themselves. */
  openTips(): void {
    const id = this.playerId;
    const tips = lateView('PlayerAvatarDetailTips');
    if (!id || Number(id) <= 0) App.tips.toast('神秘人无法查看');
    else if (tips) void TipsMgr.show(this.node, tips, id);
  }
}
