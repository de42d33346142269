import type { HeroTrialContent } from '#features/themedEvents/loulan/trials/HeroTrialParser';
import { hasId, withIds } from '#framework/tally';
import { HeroTrialConfigLO } from '#tables/loulan/HeroTrialConfigLO';
import { battleInitInfo } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { activityOf, calendarDayOf, isRunning } from '../features/activity';
import { type ActivityFeature, activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';

/** Whom a player fights: the activity and the stage. */
const fighting = new WeakMap<Player, { activityId: number; stageId: number }>();

const heroTrial: ActivityFeature<Required<HeroTrialContent>> = {
  ...activityType<Required<HeroTrialContent>>({
    type: 'HERO_TRIAL',
    runs: (_id, player) => ({ days: 10, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
    content: () => ({ drawIds: [] }),
    veteran({ id, content }) {
      content.drawIds = HeroTrialConfigLO.getMulti(['activityId', 'days'], [id, 1]).map((stage) => stage.id);
    },
    fight(activity, { fightId }, player) {
      const stage = HeroTrialConfigLO.get(fightId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
      if (stage.days > calendarDayOf(activity, player)) refuse('挑战未开启');
      if (hasId(activity.content.drawIds, stage.id)) refuse('已挑战完成');
      fighting.set(player, { activityId: activity.id, stageId: stage.id });
      const battle = {
        type: 'HERO_TRIAL',
        attacker: playerFighter(player),
        defender: monsterFighter(stage.monsterId),
      };
      return { battleInitInfo: battleInitInfo(player.world, battle) };
    },
  }),
  battles: {
    HERO_TRIAL(_state, { isWin }, player) {
      const fought = fighting.get(player);
      fighting.delete(player);
      if (!isWin || !fought) return { rewardResult: [] };
      // The event may have ended during the fight.
      if (isRunning(player, fought.activityId)) {
        const { content } = activityOf(player, heroTrial, fought.activityId);
        content.drawIds = withIds(content.drawIds, fought.stageId);
      }
      return { rewardResult: player.give(HeroTrialConfigLO.get(fought.stageId)?.rewards) };
    },
  },
};
export default heroTrial;
