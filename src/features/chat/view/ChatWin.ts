import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { ChatConfigValueLO } from '#tables/chat/ChatConfigValueLO';
import { ChatFaceConfigLO } from '#tables/chat/ChatFaceConfigLO';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { openSelector } from '#ui/openSelector';
import type { ChatChannelVo } from '../ChatChannelVo';
import { ChatMgr, COLOR_PREFIX_LENGTH, type Mentioned } from '../ChatMgr';
import { ChatModule } from '../ChatModule';
import { ChatMsg } from '../ChatMsg';
import { ChatReg } from '../ChatReg';
import { ClientChannelType } from '../ClientChannelType';
import { ChatWinH } from './ChatWin.h';

const INPUT = { w: 352, right: 72 };
/** What the button for a spar takes of the input. */
const SPAR_ROOM = 112;

/** The chat: a tab for each channel, its lines, and a field to speak in. */
@component('ChatWin')
export class ChatWin extends ChatWinH {
  private curChannel: number = ClientChannelType.WORLD;
  private channels: ChatChannelVo[] = [];
  private atInfo: Mentioned | undefined;

  /** Without a channel it shows the first. */
  static override openUI(channelId?: unknown, layer: LayerTypeValue = LayerType.UI): void {
    ChatWin.openOn(layer, channelId);
  }

  /** Opens the chat with the field ready for words to this player. */
  static openTo(player: Mentioned): void {
    ChatWin.openOn(WindowMgr.frontLayer, ClientChannelType.WORLD, player);
  }

  override onInit(): void {
    this.tabBox.selectHandler = (index) => this.selectTab(index);
    this.facePanel.selectHandler = (index) => this.sendFace(this.facePanel.getItem(index).id);
    this.facePanel.array = ChatFaceConfigLO.getAll();
    this.chatInput.node.on(ControlEvent.EDITING_RETURN, this, this.sendText);
    this.addClick(this.sendBtn, this.sendText);
    this.addClick(this.faceBtn, this.toggleFaces);
    this.addClick(this.baileiBtn, () => ChatReg.ins.spar?.reqInitiateSpar());
  }

  override regView(): void {
    this.regViewFun(ChatMgr.ins, ChatMsg.AT, this.onMention);
  }

  override onRefresh(channelId?: unknown, mentioned?: Mentioned): void {
    const model = ChatModule.ins;
    this.channels = model.showChannels.filter((channel) => !channel.isActivity);
    this.tabBox.array = this.channels.map(({ name }) => name);
    this.showChannel(openSelector(channelId, this.channels[0]?.id ?? ClientChannelType.WORLD));
    // Only now, since the list has just looked for mentions that came after the last visit.
    model.viewTime = TimerMgr.time;
    model.isBeingRead = true;
    model.clearUnreadNum();
    if (mentioned) this.mention(mentioned);
  }

  override onHide(): void {
    ChatModule.ins.isBeingRead = false;
    this.clearInput();
  }

  private selectTab(index: number): void {
    const channel = this.channels[index];
    this.showChannel(channel?.checkOpen(true) ? channel.id : this.curChannel);
  }

  private showChannel(channelId: number): void {
    this.curChannel = channelId;
    this.faceBox.visible = false;
    this.tabBox.selectIndex = this.channels.findIndex(({ id }) => id === channelId);
    this.chatBox.setChannel(channelId);
    this.inputBox.visible = ChannelConfigLO.get(channelId)?.allowSend ?? false;
    this.silentTF.visible = !this.inputBox.visible;
    this.baileiBtn.visible = ChatReg.ins.spar?.channelId === channelId;
    this.chatInput.w = INPUT.w - (this.baileiBtn.visible ? SPAR_ROOM : 0);
    this.chatInput.x = INPUT.right - this.chatInput.w / 2;
  }

  private toggleFaces(): void {
    this.faceBox.visible = !this.faceBox.visible;
  }

  private onMention(_type: string, players: Mentioned[] = []): void {
    for (const player of players) this.mention(player);
  }

  private mention(player: Mentioned): void {
    this.atInfo = player;
    this.chatInput.text = `@${player.name} `;
  }

  private sendFace(id: number): void {
    const code = `$${id}`;
    if (this.maySend(code)) ChatMgr.ins.sendChat(code, this.curChannel);
  }

  private sendText(): void {
    const { text } = this.chatInput;
    const { atInfo } = this;
    if (!this.maySend(text)) return;
    if (atInfo && (text === `@${atInfo.name} ` || (text.startsWith('@') && !text.includes(' ')))) {
      this.clearInput();
    } else if (ChatMgr.getColor16(text) && text.length === COLOR_PREFIX_LENGTH) {
      App.tips.toast('颜色不能单独发送');
    } else if (ChatMgr.ins.sendChat(text, this.curChannel, text.startsWith('@') ? atInfo?.id : null)) {
      this.clearInput();
    }
  }

  /** Whether the text may go out; if not, the player is told why. Closes the faces. */
  private maySend(text: string): boolean {
    this.faceBox.visible = false;
    if (PlayerModule.ins.block) return refuse('您已被禁言');
    if (!text) return false;
    if (!ConditionMgr.checkCondition(ChatConfigValueLO.SPEAK_OPEN, true)) {
      this.clearInput();
      return false;
    }
    return this.curChannel !== ClientChannelType.CORPS || ChatModule.ins.hasGuild || refuse('加入帮派后可发言');
  }

  private clearInput(): void {
    this.chatInput.text = '';
    this.atInfo = undefined;
  }
}

function refuse(reason: string): false {
  App.tips.toast(reason);
  return false;
}
