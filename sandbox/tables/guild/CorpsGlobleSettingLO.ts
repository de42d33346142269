import { rows } from '#tables/core/TableWriter';
import { CorpsGlobleSettingLO } from '#tables/guild/CorpsGlobleSettingLO';

/** By the type of the entry; $1 and $2 are the players whom it names. */
const LOG_TEXTS = {
  JOIN_CORPS: '$1加入帮派，从此便是自家兄弟',
  EXIT_CORPS: '$1辞别众人，独自远行',
  FIRE_MEMBER: '$1被逐出帮派',
  MODIFY_POST: '$1更换了帮派宣言',
  UP_JOB: '$1获得提拔，身负重任',
  DOWN_JOB: '$1卸下职务',
  DEMISE_JOB: '$1将帮主之位传给了$2',
  CORPS_UPGRADE: '众志成城，帮派等级提升了',
  VOTE_PREPARE: '帮主之位将由众人推选',
  VOTE_START: '推选帮主，即刻开始',
  VOTE_END: '推选已毕，帮主之位已定',
  OPEN_TREASURE: '珍宝阁开张，诸位速去议价',
  BEAT_BOSS: '$1一击定乾坤，帮派首领伏诛',
  DONATE: '$1为帮派建设出了一份力',
  MODIFY_SLOGAN: '$1更换了帮派口号',
  IMPEACH_CHIEF: '$1弹劾帮主，取而代之',
  AUTO_DEMISE_JOB: '帮主久未露面，由$1接任',
  GM_DEMISE_JOB: '奉武林盟之命，$1接任帮主',
  GM_MODIFY_POST: '武林盟更正了帮派宣言',
};

const SETTINGS = {
  'CORPS:JOIN_CORPS_LEVEL_LIMIT': 52,
  'CORPS:CREATE_CORPS_VIP_LIMIT': 0,
  'CORPS:CREATE_CORPS_PLAYER_LEVEL_LIMIT': 60,
  'CORPS:CREATE_CORPS_COST': '0_1_500',
  'CORPS:EXIT_COOLTIME': 1,
  'CORPS:LOG_TEMPLE': JSON.stringify(LOG_TEXTS),
  CHANGE_NAME_COST: '0_1_300',
  DONATE_TIME_LIMIT: 10,
  CORPS_DONATE: '3_3_1',
  CORPS_ACTIVATE_ICON: 'ware_lantern_red_帮',
};

export default rows(
  CorpsGlobleSettingLO,
  Object.entries(SETTINGS).map(([id, content]) => ({ id, content: `${content}` })),
);
