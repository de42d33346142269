import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { ChatConfigValueLO } from '#tables/chat/ChatConfigValueLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, image, label } from '#ui/layout/pieces';
import { ChatModule } from '../ChatModule';
import { ChatMsg } from '../ChatMsg';
import { ClientChannelType } from '../ClientChannelType';
import { summaryOf } from '../chatTexts';
import { ChatWin } from './ChatWin';

const ON_PICTURE = { y: 0, size: TypeSize.small, align: 'left', stroke: '#000000' } as const;

const ChatBarH = bind(
  CBaseView,
  {
    barBox: box(
      { x: -40, y: 0, w: 624, h: 48 },
      {
        channelNameImg: image(LookPicture.plate, { w: 624, h: 44, alpha: 0.8, stretch: true }),
        iconImg: image('menu_chat-bubble', { x: -288, w: 48, h: 48 }),
        channelNameTF: label('', { ...ON_PICTURE, x: -260, w: 88, color: Look.gold }),
        contentTF: label('', { ...ON_PICTURE, x: -172, w: 464, color: Look.paper }),
      },
    ),
  },
  { w: 704, h: 48 },
);

/** The newest line of the chat. A tap opens it. */
@component('ChatBar')
export class ChatBar extends ChatBarH {
  /** The channel that a tap opens. The bar of an activity's channel shows the lines of activities too. */
  channelType: number = ClientChannelType.WORLD;

  override regView(): void {
    this.regViewFun(ChatModule.ins, [ChatMsg.CHAT_UPDATE_CHATMSG, ChatMsg.CHAT_PUSH_BLOCK], this.refreshChatBar);
    followLevel(this, this.refreshChatBar);
  }

  override onShow(): void {
    this.addClick(this.barBox, () => ChatWin.openUI(this.channelType));
    this.refreshChatBar();
  }

  refreshChatBar(): void {
    this.visible = ConditionMgr.checkCondition(ChatConfigValueLO.CHAT_OPEN);
    if (!this.visible) return;
    const isActivity = ChannelConfigLO.get(this.channelType)?.alias === 'activity';
    const entry = isActivity ? ChatModule.ins.getRecentlyChat() : ChatModule.ins.getRecentlyChatExceptActivity();
    this.channelNameTF.text = entry ? (ChannelConfigLO.get(entry.source.channel)?.name ?? '系统') : '【系统】';
    this.contentTF.text = entry ? summaryOf(entry) : '暂无聊天信息';
  }
}
