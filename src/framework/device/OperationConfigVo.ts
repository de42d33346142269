/** The player's account on the channel's platform; the channel login fills it. */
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
