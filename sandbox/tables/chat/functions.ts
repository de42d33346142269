import { ui } from '../../functions/ui';

export default [ui('CHAT', '聊天', { emblem: 'chat-bubble', level: 2, currencyTypes: [] })];
