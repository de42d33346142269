import lineups from '../features/lineup';
import martialArts from '../features/martialArts';
import type { Player } from '../game/Player';
import { armWithCards } from '../martialArts/armWithCards';
import type { Fighter } from './heroFighter';
import { playerFighter, unarmedFighter } from './playerFighter';

/** Who fights in a mode with saved lineups: one hero for each that isn't empty, with its cards. Without any, the player as they are. */
export function lineupFighters(player: Player, lineupType: string): Fighter[] {
  const { lineupInfos, choices } = player.stateOf(lineups);
  const school = player.stateOf(martialArts);
  const owned = (places: Record<number, number>) =>
    Object.fromEntries(Object.entries(places).filter(([, id]) => school.vos.some((card) => card.id === id)));
  const fighters = (choices[lineupType] ?? Object.keys(lineupInfos)).flatMap((index) => {
    const lineup = lineupInfos[Number(index)];
    const mainSlot2Id = owned(lineup?.mainSlot2Id ?? {});
    if (!lineup || Object.keys(mainSlot2Id).length === 0) return [];
    const fighter = unarmedFighter(player);
    armWithCards({ ...school, mainSlot2Id, assistSlot2Id: owned(lineup.assistSlot2Id) }, fighter);
    return fighter;
  });
  return fighters.length > 0 ? fighters : [playerFighter(player)];
}
