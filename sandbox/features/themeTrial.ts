import type { TrialContent } from '#features/lottery/theme/trial/ThemeTrialParser';
import { ThemeTrialAchievementConfigLO } from '#tables/lottery/ThemeTrialAchievementConfigLO';
import { ThemeTrialBaseConfigLO } from '#tables/lottery/ThemeTrialBaseConfigLO';
import { battleInitInfo } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { type ActivityFeature, activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { defineRanking } from '../ranking/boards';
import { THEME_TRIAL } from '../tables/lotteryEvents/activities';
import { activityOf, isRunning } from './activity';
import { themeRun } from './themeLotteryActivity';

const trialOf = (player: Player) =>
  isRunning(player, THEME_TRIAL) ? activityOf(player, trial, THEME_TRIAL).content : undefined;

const trial: ActivityFeature<Required<TrialContent>> = {
  ...activityType<Required<TrialContent>>({
    type: 'THEME_TRIAL',
    runs: themeRun,
    content: () => ({ dailyMaxDamage: 0, historyMaxDamage: 0, drawIds: [] }),
    veteran: ({ content }) => void Object.assign(content, { dailyMaxDamage: 23_600, historyMaxDamage: 186_400 }),
    newDay: ({ content }) => void Object.assign(content, { dailyMaxDamage: 0, drawIds: [] }),
    fight({ id }, _args, player) {
      const { monsterId } = ThemeTrialBaseConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
      const battle = { type: 'THEME_TRIAL', attacker: playerFighter(player), defender: monsterFighter(monsterId) };
      return { battleInitInfo: battleInitInfo(player.world, battle) };
    },
    draw({ id, content }, _args, player) {
      const due = ThemeTrialAchievementConfigLO.getMulti(['activityId'], [id]).filter(
        (row) => row.damageValue <= content.dailyMaxDamage && !content.drawIds.includes(row.id),
      );
      if (due.length === 0) refuse('没有可领取的奖励');
      content.drawIds.push(...due.map((row) => row.id));
      return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)) };
    },
  }),
  battles: {
    THEME_TRIAL(_state, { upload }, player) {
      const damage = (upload.defenderUploadVo?.unitUploadVos ?? []).reduce((sum, unit) => sum + unit.endureDamage, 0);
      const best = trialOf(player) ?? refuse('活动已结束');
      best.dailyMaxDamage = Math.max(best.dailyMaxDamage, damage);
      best.historyMaxDamage = Math.max(best.historyMaxDamage, damage);
      player.tell('THEME_TRIAL');
      return damage;
    },
  },
};
export default trial;

defineRanking('THEME_TRIAL', { top: 680_000, own: (player) => trialOf(player)?.historyMaxDamage ?? 0 });
