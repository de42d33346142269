/** What `SocialityModule` tells its views. */
export enum SocialityMsg {
  /** A list has come from the server. */
  REFRESH_LIST = 'REFRESH_LIST',
  /** The player has asked another one to be a friend. */
  APPLY = 'APPLY',
  DELETE = 'DELETE',
  ADD_BLACK = 'ADD_BLACK',
  REMOVE_BLACK = 'REMOVE_BLACK',
  REFUSE_APPLY = 'REFUSE_APPLY',
  AGREE_APPLY = 'AGREE_APPLY',
  /** A point was given, by the player or to them. */
  SEND_POINT = 'SEND_POINT',
  RECEIVE_POINT = 'RECEIVE_POINT',
  LOGIN_PUSH = 'LOGIN_PUSH',
  LOGOUT_PUSH = 'LOGOUT_PUSH',
  /** Another player has asked this one to be a friend. */
  APPLY_PUSH = 'APPLY_PUSH',
}
