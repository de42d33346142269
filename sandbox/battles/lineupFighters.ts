import type { LineupRecord } from '#features/lineup/records';
import { isSameId } from '#framework/isSameId';
import darts from '../features/darts';
import immortals from '../features/immortal';
import lineups from '../features/lineup';
import martialArts from '../features/martialArts';
import pets from '../features/pet';
import type { Feature } from '../game/feature';
import type { Player } from '../game/Player';
import type { Fighter } from './heroFighter';
import { playerFighter } from './playerFighter';
import { withStates } from './withStates';

/** The fighters of a mode with saved lineups: a hero for each with a main card. Without any, the player as they are. */
export function lineupFighters(player: Player, lineupType: string): Fighter[] {
  const { lineupInfos, choices } = player.stateOf(lineups);
  const fighters = (choices[lineupType] ?? Object.keys(lineupInfos)).flatMap((index) => {
    const saved = lineupInfos[Number(index)];
    const lineup = saved && withoutLost(player, saved);
    return lineup && Object.keys(lineup.mainSlot2Id).length > 0 ? playerFighter(deploying(player, lineup)) : [];
  });
  return fighters.length > 0 ? fighters : [playerFighter(player)];
}

/** Cards and companions may have been spent since the lineup was saved. */
function withoutLost(player: Player, lineup: LineupRecord): LineupRecord {
  const { vos } = player.stateOf(martialArts);
  const { petVoList } = player.stateOf(pets);
  const ownedCards = (places: LineupRecord['mainSlot2Id']) =>
    Object.fromEntries(Object.entries(places).filter(([, id]) => vos.some((card) => card.id === id)));
  const isOwned = (id: number | string) => petVoList.some(({ petId }) => isSameId(petId, id));
  return {
    ...lineup,
    mainSlot2Id: ownedCards(lineup.mainSlot2Id),
    assistSlot2Id: ownedCards(lineup.assistSlot2Id),
    battlePetId: isOwned(lineup.battlePetId) ? lineup.battlePetId : 0,
    assistPets: Object.fromEntries(Object.entries(lineup.assistPets).filter(([, id]) => isOwned(id))),
  };
}

/** The player as if this lineup were deployed: the features name what is deployed by the same fields. */
function deploying(player: Player, { role, ...places }: LineupRecord): Player {
  const deployed = <State>(feature: Feature<State>) => [feature, { ...player.stateOf(feature), ...places }] as const;
  const states = new Map<object, unknown>([
    deployed(martialArts),
    deployed(pets),
    deployed(immortals),
    deployed(darts),
  ]);
  return Object.assign(withStates(player, states), { role: role || player.role });
}
