/** Switches of a channel. The values are listed in the `flags` of the channel's configuration. */
export const ChannelFlag = {
  /** Debug mode: all log tags, further checks, and the developer tools. */
  DEBUG_ON: 'DEBUG_ON',
  /** Restricted mode: nothing that costs money is offered. */
  SH_ON: 'SH_ON',
  /** The connection to the game server isn't encrypted. */
  USE_WS: 'USE_WS',
  /** Small files are merged into a few large ones. */
  USE_MEB_ON: 'USE_MEB_ON',
  /** The device's tier decides which compressed textures are used. */
  TEXTURE_ON: 'TEXTURE_ON',
  /** One table has the records of all bundles. */
  ALLAB_ON: 'ALLAB_ON',
  /** Unused pictures, views, skeletons and sounds are destroyed after some time. */
  UI_CLEAR_ON: 'UI_CLEAR_ON',
  /** A test login replaces the channel's own. */
  NOSDKLOGIN: 'NOSDKLOGIN',
  /** The channel's login starts with a button. */
  SHOW_LOGIN_BTN: 'SHOW_LOGIN_BTN',
  /** The player may choose the server. */
  CHOOSE_SERVER_ON: 'CHOOSE_SERVER_ON',
  /** A new player sees the story comic. */
  OPEN_MANHUA: 'OPEN_MANHUA',
  /** The views of a new player's first login are loaded ahead, once per device. */
  PRELOAD_MANHUA_ON: 'PRELOAD_MANHUA_ON',
  /** The story comic plays the opening battle. */
  START_BATTLE_ON: 'START_BATTLE_ON',
  GUIDE_OFF: 'GUIDE_OFF',
  /** The login shows the agreement and privacy texts. */
  USERAGREE_ON: 'USERAGREE_ON',
  /** The player's tick under the agreement is remembered, with this text as its key. */
  STORAGE_AGREE_ON: 'STORAGE_AGREE_ON',
  /** The agreement is ticked by default. */
  AGREE_CHOOSE_XIANYI_YINSI_ON: 'AGREE_CHOOSE_XIANYI_YINSI_ON',
  ONLINE_SERVICE_ON: 'ONLINE_SERVICE_ON',
  GAME_REPAIR_ON: 'GAME_REPAIR_ON',
  /** A new player gets no proposed name. The odd spelling is the server's. */
  UNDEFAILT_NAME_ON: 'UNDEFAILT_NAME_ON',
  ADVERTISEMENT_HIDE: 'ADVERTISEMENT_HIDE',
  /** Rewards for watching an advertisement are given without one. */
  ADVERTISEMENT_OFF: 'ADVERTISEMENT_OFF',
  SUBSCRIBE_ON: 'SUBSCRIBE_ON',
  /** Invitations and sharing. Also on while no channel is known. */
  FISSION_ON: 'FISSION_ON',
  /** The reward for adding the game to the favourites. Also on while no channel is known. */
  COLLECT_SHARE_ON: 'COLLECT_SHARE_ON',
  VIBRATE_ON: 'VIBRATE_ON',
  CHAT_MESSAGE_FORBIDDEN_ON: 'CHAT_MESSAGE_FORBIDDEN_ON',
  /** In debug mode, errors are shown in a window and not sent. */
  ALERT_ERROR_ON: 'ALERT_ERROR_ON',
  /** The player isn't asked to restart the game after an error. */
  ERROR_REFRESH_OFF: 'ERROR_REFRESH_OFF',
} as const;

export type ChannelFlagName = (typeof ChannelFlag)[keyof typeof ChannelFlag];
