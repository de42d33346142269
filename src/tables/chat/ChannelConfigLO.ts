import { Bool, Int, Lang, Text, table } from '../core/table';

/** Channels of the chat. */
export const ChannelConfigLO = table('ChannelConfigLO', {
  id: Int,
  name: Lang,
  index: Int,
  /** Whether the channel has a tab. */
  isChannel: Bool,
  openCondition: Text,
  numChatKeep: Int,
  /** The channels that keep a copy of its messages, joined by "|". It keeps none unless it names itself. */
  canUseId: Text,
  /** How a message is shown, with "$name$" and "$chat$". Spelled so in the data. */
  moden: Lang,
  /** Seconds. */
  coolTime: Int,
  /** "activity" for the channel of an activity. */
  alias: Text,
  /** What the server calls the players who hear the channel. */
  targetType: Text,
  allowSend: Bool,
});
