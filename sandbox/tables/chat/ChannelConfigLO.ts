import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { rows } from '#tables/core/TableWriter';

const TAB = { isChannel: true, numChatKeep: 100, moden: '$chat$', coolTime: 5 };

export default rows(ChannelConfigLO, [
  { ...TAB, id: 1, name: '世界', index: 10, canUseId: '1', targetType: 'ALL', allowSend: true },
  { ...TAB, id: 3, name: '帮派', index: 20, canUseId: '3', targetType: 'CORPS', allowSend: true, coolTime: 2 },
  { ...TAB, id: 8, name: '组队', index: 30, canUseId: '8', targetType: 'TEAM_TOWER' },
  { ...TAB, id: 4, name: '传闻', index: 40, canUseId: '4', numChatKeep: 30 },
]);
