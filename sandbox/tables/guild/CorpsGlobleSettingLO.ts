import { LOG_TEXTS } from '#features/guild/hall/logTexts';
import { rows } from '#tables/core/TableWriter';
import { CorpsGlobleSettingLO } from '#tables/guild/CorpsGlobleSettingLO';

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
