import { ChatConfigValueLO } from '#tables/chat/ChatConfigValueLO';
import { values } from '#tables/core/TableWriter';

export default values(ChatConfigValueLO, { CHAT_OPEN: 'LEVEL_2', SPEAK_OPEN: 'LEVEL_5', OPEN_BARRAGE: 'LEVEL_10' });
