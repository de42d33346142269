import { rows } from '#tables/core/TableWriter';
import { HeroTrialConfigLO } from '#tables/loulan/HeroTrialConfigLO';
import { LOULAN_TRIALS } from './activities';
import { STAGES } from './trials';

export default rows(
  HeroTrialConfigLO,
  STAGES.map(({ id, days, monsterId, name, model, rewards }) => ({
    id,
    activityId: LOULAN_TRIALS,
    days,
    monsterId,
    monsterName: name,
    monsterIcon: `hero_round_${model}`,
    rewards,
  })),
);
