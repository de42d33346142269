// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { closeButton, tabs, title, view } from '#ui/layout/pieces';
import { ClientChannelType } from '../ClientChannelType';
import { inputRow } from '../view/inputRow';
import { ChatView } from './ChatView';

const ChatroomWinH = bind(CBaseWin, {
  titleTF: title('聊天室'),
  closeBtn: closeButton(),
  tabBox: tabs(),
  chatView: view(() => ChatView),
  inputBox: inputRow(),
});

/** The world channel, only to be read. No button leads here, and its own do nothing. */
@component('ChatroomWin')
export class ChatroomWin extends ChatroomWinH {
  override onRefresh(): void {
    this.tabBox.array = [ChannelConfigLO.get(ClientChannelType.WORLD)?.name ?? ''];
    this.chatView.setData(ClientChannelType.WORLD);
  }
}
