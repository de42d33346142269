import { values } from '#tables/core/TableWriter';
import { CorpsMatchValueConfigLO } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { LOSS_CHEST, WIN_CHEST } from './war';

/** A season is a week. Each of its days has a round, which runs at nearly any hour. */
export default values(CorpsMatchValueConfigLO, {
  START_CRON: '0 0 6 * * ?',
  SEASON_START_CRON: '0 0 6 ? * 1',
  CHALLENGE_TIMES: 3,
  CONDITION_ID: '',
  MAX_TAB_SIZE: 2,
  CHANNEL_ID: 3,
  ICON_URL: 'item_bronze-cup',
  MIRROR_CORPS_NAME: '镜像帮派',
  MIRROR_PLAYER_NAME: '据点守卫',
  WHEEL_WIN_REWARDS: `2_${WIN_CHEST}_1`,
  WHEEL_FAIL_REWARDS: `2_${LOSS_CHEST}_1`,
});
