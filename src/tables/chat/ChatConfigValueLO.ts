import { constants, Text } from '../core/table';

/** The conditions that open the chat bar, speaking, and the barrage. */
export const ChatConfigValueLO = constants('ChatConfigValueLO', {
  CHAT_OPEN: Text,
  SPEAK_OPEN: Text,
  OPEN_BARRAGE: Text,
});
