import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import playerFeature from '../features/player';
import type { Player } from '../game/Player';
import { addAttrs } from './addAttrs';
import { type Fighter, heroFighter } from './heroFighter';

/** The school whose martial arts a player uses, unless a feature arms them with their own. */
const FIRST_SCHOOL = 1;

/** The player alone, with the `attrs` of every feature: as strong as the fight power says. */
export function unarmedFighter(player: Player): Fighter {
  const { id, name, role } = player;
  const { level } = player.stateOf(playerFeature).playerVo;
  const fighter = heroFighter({ id, name, role, level }, FIRST_SCHOOL);
  for (const feature of player.world.features.all) {
    addAttrs(fighter, feature.attrs?.(player.stateOf(feature), player) ?? []);
  }
  const [hero] = fighter.units;
  const extra = player.world.features.all.reduce(
    (sum, feature) => sum + (feature.extraFight?.(player.stateOf(feature), player) ?? 0),
    0,
  );
  hero.unitModelInfo.fight = SHMonsterFighterBuilder.ins.calFight(level, { ...hero.values }) + extra;
  return fighter;
}

/** The player's lineup as it is now, with what every feature adds to it in `arms`: to that of `armed`, if given. */
export function playerFighter(player: Player, armed = player): Fighter {
  const fighter = unarmedFighter(player);
  for (const feature of player.world.features.all) feature.arms?.(armed.stateOf(feature), fighter, armed);
  return fighter;
}
