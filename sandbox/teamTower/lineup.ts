import type { SlotMap } from '#features/martialArts/records';
import type { TowerArt, TowerDeployment, TowerLineupEntry } from '#features/teamTower/records';
import { isSameId } from '#framework/isSameId';
import type { Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { withStates } from '../battles/withStates';
import { castMember } from '../cast/cast';
import martialArts from '../features/martialArts';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { armWithCards } from '../martialArts/armWithCards';
import type { School } from '../martialArts/cards';
import { lastStarOf, MARTIAL_ARTS } from '../tables/martialArts/martialArts';
import type { Team } from '../teams/Team';

/** The slots before it are for main arts, those after it for inner arts. */
const FOOTWORK_SLOT = 6;

export interface Climb {
  level: number;
  /** The highest level that the team has taken: after the last one there is none to go on to. */
  passed: number;
  /** What the captain has chosen. Until then all fight with their own martial arts. */
  lineup?: TowerDeployment;
}

export type ClimbTeam = Team<Climb>;

/** What every member could bring, and what the captain has chosen of it. */
export function deploymentOf(team: ClimbTeam) {
  const chosen = chosenArts(team);
  return {
    teamTowerDeployInfoVo: {
      playerId: fieldedIn(team),
      martialArts: chosen.filter(({ index }) => index < FOOTWORK_SLOT),
      martialArtsQingGong: chosen.find(({ index }) => index === FOOTWORK_SLOT) ?? null,
      martialArtsXinFa: chosen.filter(({ index }) => index > FOOTWORK_SLOT),
    },
    playerMartialArts: Object.fromEntries(team.seats.map(({ id }) => [id, artsOf(team, id)])),
  };
}

/** The member who was chosen fights first, with the martial arts of the whole team and all else that is their own. */
export function fightersOf(team: ClimbTeam): Fighter[] {
  const { fighters } = team;
  const arts = chosenArts(team);
  const captain = team.playerOf(team.captainId);
  if (arts.length === 0 || !captain) return fighters;
  const order = [...team.seats].sort((a, b) => a.position - b.position);
  const first = order.findIndex(({ id }) => id === fieldedIn(team));
  const others = fighters.filter((_, place) => place !== first);
  const player = team.playerOf(order[first]?.id ?? '');
  const school = schoolOf(captain, arts, player);
  if (player) return [playerFighter(player, withStates(player, new Map([[martialArts, school]]))), ...others];
  const fighter = fighters[first] ?? refuse(ErrorCode.FAILED);
  armWithCards(school, fighter);
  return [fighter, ...others];
}

/** The captain's mastery and resonance, with these cards alone. Those of the player who fights keep what they wear. */
function schoolOf(captain: Player, arts: readonly TowerLineupEntry[], player?: Player): School {
  const own = player?.stateOf(martialArts);
  const mainSlot2Id: SlotMap = {};
  const assistSlot2Id: SlotMap = {};
  const vos = arts.map(({ index, playerId, battleMAInfo: { id, baseId, level, star } }, place) => {
    const ownCard = isSameId(player?.id, playerId) && own?.vos.find((card) => isSameId(card.id, id));
    // No card of the player has a number below zero.
    const card = ownCard || { id: -1 - place, baseId, level, star, stage: Math.ceil(level / 10), tierLv: 0 };
    if (index < FOOTWORK_SLOT) mainSlot2Id[index] = card.id;
    else assistSlot2Id[index - FOOTWORK_SLOT + 1] = card.id;
    return card;
  });
  const { campInfoMap = {}, zhaoShiInfoMap = {} } = own ?? {};
  return { ...captain.stateOf(martialArts), vos, campInfoMap, zhaoShiInfoMap, mainSlot2Id, assistSlot2Id };
}

/** What a member could bring. The cast has some of every kind. */
function artsOf(team: ClimbTeam, id: string): TowerArt[] {
  const player = team.playerOf(id);
  if (player) {
    return player
      .stateOf(martialArts)
      .vos.map(({ id: artId, baseId, level, star }) => ({ id: artId, baseId, level, star, slotId: 0 }));
  }
  const { place = 0, level = 1 } = castMember(id) ?? {};
  return MARTIAL_ARTS.filter((art) => (art.id + place) % 3 !== 0).map((art) => ({
    id: 1000 * (place + 1) + art.id,
    baseId: art.id,
    level: Math.ceil(level / 2),
    star: Math.min(lastStarOf(art), art.star + ((art.id + place) % 4)),
    slotId: 0,
  }));
}

function chosenArts(team: ClimbTeam): TowerLineupEntry[] {
  return (team.state.lineup?.deployInfo ?? []).flatMap(({ playerId, slotId, id }) => {
    const art = team.seatOf(playerId) && artsOf(team, `${playerId}`).find((each) => isSameId(each.id, id));
    return art ? { index: slotId, playerId, battleMAInfo: { ...art, slotId } } : [];
  });
}

/** The member whom the captain has chosen to fight, or the captain, once that member is gone. */
function fieldedIn(team: ClimbTeam): string {
  return team.seatOf(team.state.lineup?.playerId ?? '')?.id ?? team.captainId;
}
