// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { ChatModule } from '../ChatModule';
import { ChatDataStore } from './ChatDataStore';
import { ChatScrollList } from './ChatScrollList';
import { InertialScrollContainer } from './InertialScrollContainer';

const ChatViewH = bind(CBaseView, { scrollList: view(() => ChatScrollList) }, { w: 560, h: 720 });

/** One channel of the chat room, with the lines that it had when it was opened. */
@component('ChatView')
export class ChatView extends ChatViewH {
  private inertia: InertialScrollContainer | undefined;

  override onInit(): void {
    this.inertia = new InertialScrollContainer(this.scrollList);
  }

  override onHide(): void {
    this.inertia?.stop();
  }

  setData(channelId: number): void {
    const store = ChatDataStore.ins;
    store.init();
    store.addChats(ChatModule.ins.getChannelData(channelId));
    const channel = store.getChannel(channelId);
    if (channel) this.scrollList.init(channel);
  }
}
