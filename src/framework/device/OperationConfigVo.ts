/** The player's account on the channel's platform. The channel's login fills it in. */
export class OperationConfigVo {
  uid = '';
  nickname = '';
  sex = '';
  sign = '';
  signtime = '';
  others = '';
  addition = '';
  channelId: string | number = '';
  fangChenMiRes = '';
  gameChannelId = '';
  game_Id = '';
  extendInfo = '';
}
