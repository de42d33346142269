import type { Id } from '#framework/requests/Commands';
import { TeamModuleIdx as Idx } from '#net/protocol/TeamModuleIdx';
import { castMember, castNear } from '../cast/cast';
import { baseVoOf } from '../features/player';
import type { Player } from '../game/Player';
import { isMirror, type Team } from './Team';
import { dropTeam } from './teams';

/** How long the cast takes for things. */
const THINK_MS = 2000;
const APPLY_MS = 6000;
const PATIENCE_MS = 40_000;
/** Longer than a roll for the loot may take. */
const REST_MS = 70_000;
/** After how many battles the cast parts from its team. */
const ROUNDS = 3;

const rounds = new WeakMap<Team, number>();

const isCast = (id: string) => !isMirror(id) && !!castMember(id);

/** Some of the cast from this level on apply to a team whose captain wants members, one after the other. */
export function sendApplicants(team: Team, minLevel = 0, count = 3): void {
  const captain = team.playerOf(team.captainId);
  if (!captain || count === 0) return;
  team.soon(APPLY_MS, team.captainId, () => {
    const strangers = castNear(baseVoOf(captain).level, 12).filter(
      ({ id, level }) => level >= minLevel && !team.seatOf(id),
    );
    const applicant = strangers[(team.id + count) % strangers.length];
    if (applicant && !team.isFull) apply(team, applicant.id);
    sendApplicants(team, minLevel, count - 1);
  });
}

export function apply(team: Team, id: Id): void {
  if (team.autoAgree) {
    team.join(id);
    return;
  }
  team.applicants.add(`${id}`);
  const captain = team.playerOf(team.captainId);
  captain?.push(Idx.MODULE, Idx.PUSH_APPLY, { teamType: team.mode.type, applyPlayer: team.baseVoOf(`${id}`) });
}

/** Called when a real player has joined a team of the cast: they are reminded, fight some rounds, and part. */
export function leadTeam(team: Team): void {
  if (!isCast(team.captainId)) return;
  team.soon(THINK_MS, team.captainId, () => {
    if (team.players.length === 0) return;
    if (!team.isAllReady) remind(team);
    if (!team.isAllReady) team.soon(PATIENCE_MS, team.captainId, () => startOrRemove(team));
    else startOrRemove(team);
  });
}

function startOrRemove(team: Team): void {
  for (const { id } of team.players) if (!team.readyIds.has(id)) removeMember(team, id);
  if (team.players.length > 0) team.mode.fight(team);
}

/** The members of the cast get ready; the others are asked. */
export function remind(team: Team): void {
  team.push(Idx.MODULE, Idx.PUSH_NOTIFY_MEMBER_READY, team.mode.type, team.captainId);
  getReady(team);
}

function getReady(team: Team): void {
  for (const [place, { id }] of team.seats.entries()) {
    if (isCast(id) && id !== team.captainId && !team.readyIds.has(id)) {
      team.soon(THINK_MS * (1 + place / 2), id, () => team.setReady(id, true));
    }
  }
}

/** For the mode, when a battle is over: all have to get ready again, and in the end the cast has seen enough. */
export function afterFight(team: Team): void {
  const round = (rounds.get(team) ?? 0) + 1;
  rounds.set(team, round);
  team.readyIds.clear();
  getReady(team);
  const isLast = round % ROUNDS === 0;
  if (isCast(team.captainId)) team.soon(REST_MS, team.captainId, () => (isLast ? disband(team) : leadTeam(team)));
  const tired = team.seats.find(({ id }) => isCast(id) && id !== team.captainId);
  if (isLast && tired) team.soon(REST_MS, tired.id, () => leave(team, tired.id));
}

export function removeMember(team: Team, id: Id): void {
  team.tell(Idx.PUSH_PROPOSE_MEMBER, { targetId: id });
  team.removeMember(id);
  team.mode.afterLeaving?.(team);
}

export function leave(team: Team, id: Id): void {
  if (team.captainId === `${id}`) {
    disband(team);
    return;
  }
  team.removeMember(id);
  team.tell(Idx.PUSH_QUIT_TEAM, { playerId: id });
  team.mode.afterLeaving?.(team);
}

function disband(team: Team): void {
  // The captain goes first, as the mode may go on at once when nobody is left to wait for.
  team.removeMember(team.captainId);
  team.mode.afterLeaving?.(team);
  team.push(Idx.MODULE, Idx.PUSH_DISBAND, team.mode.type, team.captainId);
  team.seats.length = 0;
  dropTeam(team);
}

export function invite(team: Team, player: Player): void {
  const requestPlayer = team.baseVoOf(team.captainId);
  player.push(Idx.MODULE, Idx.PUSH_INVITE, { teamType: team.mode.type, teamId: team.id, requestPlayer });
}

/** A friend who is one of the cast thinks about an invitation. Every third has no time. */
export function answerInvitation(team: Team, id: Id): void {
  const friend = castMember(id);
  if (!friend) return;
  team.soon(THINK_MS, team.captainId, () => {
    if (friend.place % 3 === 2 || team.isFull || team.seatOf(id)) {
      const answer = { teamType: team.mode.type, requestPlayer: friend.baseVo };
      team.playerOf(team.captainId)?.push(Idx.MODULE, Idx.PUSH_REFUSE_INVITE, answer);
    } else team.join(id);
  });
}
