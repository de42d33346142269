import { App } from '#framework/App';
import { Timer } from '#framework/core/Timer';
import { StorageMgr } from '#framework/device/StorageMgr';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { rows } from '#tables/core/TableWriter';
import { figure } from '#test/bench/figure';
import { startGui } from '#test/startGui';
import { useTables } from '#test/useTables';
import { ChatModule } from './ChatModule';

figure('20 chat messages into two full channels, with the bar asking', { budget: 0.5 }, () => {
  const channel = { numChatKeep: 100, moden: '$chat$' };
  useTables(
    rows(ChannelConfigLO, [
      { ...channel, id: 1, canUseId: '1|0' },
      { ...channel, id: 0, canUseId: '0' },
    ]),
  );
  startGui();
  App.storage = new StorageMgr();
  const chat = ChatModule.ins;
  chat.onInit();
  return () => {
    for (let id = 1; id <= 20; id++) chat.pushChat({ id, channel: 1, content: '今晚论剑台见，谁与我同去？', date: id });
    Timer.gSysTimer.step(16);
    chat.getRecentlyChat();
  };
});
