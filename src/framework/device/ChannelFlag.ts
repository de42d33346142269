/** What a channel can switch on. The values stand in the `flags` list of the channel's configuration. */
export const ChannelFlag = {
  /** Debug mode: every log tag, further checks, the developer tools. */
  DEBUG_ON: 'DEBUG_ON',
  /** Restricted mode: nothing that costs money is offered. */
  SH_ON: 'SH_ON',
  /** The game server is reached without encryption. */
  USE_WS: 'USE_WS',
  /** Small files come merged in a few large ones. */
  USE_MEB_ON: 'USE_MEB_ON',
  /** Compressed textures follow the device's tier. */
  TEXTURE_ON: 'TEXTURE_ON',
  /** One table describes every bundle. */
  ALLAB_ON: 'ALLAB_ON',
  /** Unused pictures, views, skeletons and sounds are destroyed after a while. */
  UI_CLEAR_ON: 'UI_CLEAR_ON',
  /** A test login takes the place of the channel's own. */
  NOSDKLOGIN: 'NOSDKLOGIN',
  /** A button comes before the channel's login. */
  SHOW_LOGIN_BTN: 'SHOW_LOGIN_BTN',
  /** The player chooses the server. */
  CHOOSE_SERVER_ON: 'CHOOSE_SERVER_ON',
  /** A new role sees the story comic. */
  OPEN_MANHUA: 'OPEN_MANHUA',
  /** The views of a first login are loaded ahead, once per device. */
  PRELOAD_MANHUA_ON: 'PRELOAD_MANHUA_ON',
  /** The story comic plays the opening battle. */
  START_BATTLE_ON: 'START_BATTLE_ON',
  GUIDE_OFF: 'GUIDE_OFF',
  /** The login shows the agreement and privacy texts. */
  USERAGREE_ON: 'USERAGREE_ON',
  /** The tick under the agreement is remembered, under this very text as key. */
  STORAGE_AGREE_ON: 'STORAGE_AGREE_ON',
  /** The tick is set at first. */
  AGREE_CHOOSE_XIANYI_YINSI_ON: 'AGREE_CHOOSE_XIANYI_YINSI_ON',
  ONLINE_SERVICE_ON: 'ONLINE_SERVICE_ON',
  GAME_REPAIR_ON: 'GAME_REPAIR_ON',
  /** A new role starts without a proposed name. The spelling is the server's. */
  UNDEFAILT_NAME_ON: 'UNDEFAILT_NAME_ON',
  ADVERTISEMENT_HIDE: 'ADVERTISEMENT_HIDE',
  /** What an advertisement unlocks is unlocked without one. */
  ADVERTISEMENT_OFF: 'ADVERTISEMENT_OFF',
  SUBSCRIBE_ON: 'SUBSCRIBE_ON',
  /** Invitations and sharing; on as long as no channel is known. */
  FISSION_ON: 'FISSION_ON',
  /** The reward for marking the game as a favourite; on as long as no channel is known. */
  COLLECT_SHARE_ON: 'COLLECT_SHARE_ON',
  VIBRATE_ON: 'VIBRATE_ON',
  CHAT_MESSAGE_FORBIDDEN_ON: 'CHAT_MESSAGE_FORBIDDEN_ON',
  /** In debug mode an error raises an alert and is not sent. */
  ALERT_ERROR_ON: 'ALERT_ERROR_ON',
  /** The game does not start again after an error. */
  ERROR_REFRESH_OFF: 'ERROR_REFRESH_OFF',
} as const;

export type ChannelFlagName = (typeof ChannelFlag)[keyof typeof ChannelFlag];
