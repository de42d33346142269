import { component } from '#engine/scene/ClassRegistry';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { ClientChannelType } from '../ClientChannelType';
import { ChatWinH } from './ChatWin.h';

/** The world channel, only to be read. No button leads here, and its own do nothing. */
@component('ChatroomWin')
export class ChatroomWin extends ChatWinH {
  override onShow(): void {
    this.tabBox.array = [ChannelConfigLO.get(ClientChannelType.WORLD)?.name ?? ''];
    this.chatBox.setChannel(ClientChannelType.WORLD);
  }
}
