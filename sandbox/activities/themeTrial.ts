import type { TrialContent } from '#features/lottery/theme/trial/ThemeTrialParser';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { LotteryNewThemeRewardConfigLO } from '#tables/lottery/LotteryNewThemeRewardConfigLO';
import { ThemeTrialAchievementConfigLO } from '#tables/lottery/ThemeTrialAchievementConfigLO';
import { ThemeTrialAdditionConfigLO } from '#tables/lottery/ThemeTrialAdditionConfigLO';
import { ThemeTrialBaseConfigLO } from '#tables/lottery/ThemeTrialBaseConfigLO';
import { ThemeTrialRankConfigLO } from '#tables/lottery/ThemeTrialRankConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { addAttrs } from '../battles/addAttrs';
import { battleInitInfo } from '../battles/battleReport';
import { damageOf } from '../battles/damageOf';
import { type Fighter, monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { activityOf, isRunning } from '../features/activity';
import { mailUnclaimed } from '../features/mail';
import { type ActivityFeature, activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';
import { defineRanking } from '../ranking/boards';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { THEME_TRIAL } from '../tables/lotteryEvents/activities';
import themeLottery, { themeRun } from './themeLotteryActivity';

/** Players whose fight began today. One that goes on past midnight counts for neither day. */
const fighting = new WeakSet<Player>();

const trialOf = (player: Player) =>
  isRunning(player, THEME_TRIAL) ? activityOf(player, trial, THEME_TRIAL).content : undefined;

/** The player's lineup, stronger for each martial art of the theme's grand prize that stands in it. */
function challenger(player: Player, trialId: number, lotteryId: number): Fighter {
  const fighter = playerFighter(player);
  if (!isRunning(player, lotteryId)) return fighter;
  const { grandId = 0 } = activityOf(player, themeLottery, lotteryId).content.info;
  const prizes = amountsOf(LotteryNewThemeRewardConfigLO.get(grandId)?.rewards)
    .filter(({ type }) => type === 'MARTIAL_ARTS')
    .map(({ code }) => MartialArtsStarConfigLO.get(code)?.baseId);
  const [{ battleMAInfoVos: arts, values }] = fighter.units;
  const gains = (arts ?? [])
    .filter(({ baseId }) => prizes.includes(Number(baseId)))
    .flatMap(({ star = 0 }) => ThemeTrialAdditionConfigLO.getMulti(['activityId', 'star'], [trialId, star]))
    .flatMap(({ rateMap }) => Object.entries(rateMap ?? {}))
    .map(([type, rate]) => ({
      type,
      value: PlayValuesLO.get(type)?.isRate ? rate : Math.floor(rate * (values?.[type] ?? 0)),
    }));
  addAttrs(fighter, gains);
  return fighter;
}

/** The chests that the day's best damage has opened and nobody has taken. */
const chestsDue = (id: number, { dailyMaxDamage, drawIds }: Required<TrialContent>) =>
  ThemeTrialAchievementConfigLO.getMulti(['activityId'], [id]).filter(
    (row) => row.damageValue <= dailyMaxDamage && !drawIds.includes(row.id),
  );

function endDay(id: number, content: Required<TrialContent>, player: Player): void {
  mailUnclaimed(player, '魔头试炼宝箱', chestsDue(id, content));
  Object.assign(content, { dailyMaxDamage: 0, drawIds: [] });
}

const trial: ActivityFeature<Required<TrialContent>> = {
  ...activityType<Required<TrialContent>>({
    type: 'THEME_TRIAL',
    runs: themeRun,
    content: () => ({ dailyMaxDamage: 0, historyMaxDamage: 0, drawIds: [] }),
    veteran: ({ content }) => void Object.assign(content, { dailyMaxDamage: 23_600, historyMaxDamage: 186_400 }),
    newDay({ id, content }, player) {
      fighting.delete(player);
      endDay(id, content, player);
    },
    ends({ id, content }, player) {
      mailPlaceReward(player, {
        type: 'THEME_TRIAL',
        rows: ThemeTrialRankConfigLO.getMulti(['activityId'], [id]),
        title: '魔头试炼放榜',
        greeting: '本期试炼已毕，少侠名列',
      });
      endDay(id, content, player);
    },
    fight({ id }, _args, player) {
      const { monsterId, relatedActivityId } = ThemeTrialBaseConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
      const attacker = challenger(player, id, relatedActivityId);
      fighting.add(player);
      const battle = { type: 'THEME_TRIAL', attacker, defender: monsterFighter(monsterId) };
      return { battleInitInfo: battleInitInfo(player.world, battle) };
    },
    draw({ id, content }, _args, player) {
      const due = chestsDue(id, content);
      if (due.length === 0) refuse('没有可领取的奖励');
      content.drawIds.push(...due.map((row) => row.id));
      return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)) };
    },
  }),
  battles: {
    THEME_TRIAL(_state, { upload }, player) {
      // What the player has dealt counts, not what the boss has lost: its shields take a part of that.
      const damage = damageOf(upload.attackerUploadVo);
      const best = trialOf(player) ?? refuse('活动已结束');
      if (!fighting.delete(player)) return damage;
      best.dailyMaxDamage = Math.max(best.dailyMaxDamage, damage);
      best.historyMaxDamage = Math.max(best.historyMaxDamage, damage);
      player.tell('THEME_TRIAL');
      return damage;
    },
  },
};
export default trial;

defineRanking('THEME_TRIAL', { top: 1_500_000, own: (player) => trialOf(player)?.historyMaxDamage ?? 0 });
