import type { FriendPage, FriendRecord, SocialityCommands, SocialityInfo } from '#features/friends/records';
import type { Id } from '#framework/requests/Commands';
import { SocialityModuleIdx as Idx } from '#net/protocol/SocialityModuleIdx';
import { SocialityGlobalSettingLO } from '#tables/friends/SocialityGlobalSettingLO';
import { CAST, castMember, castNear } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { personOf } from '../guild/personOf';
import { baseVoOf } from './player';

const POINT_REWARD = '0_1_5,0_0_500';
const RECOMMENDED = 6;
/** How long the cast thinks about an application. */
const ANSWER_MS = 3000;

interface Circle extends Omit<SocialityInfo, 'shortId'> {
  applicants: Id[];
  /** Friends who have got a point today. */
  given: Id[];
  timesAdvised: number;
}

const shortIdOf = (id: string) => Number(id.slice(-6));

const idsOf = (...places: number[]) => CAST.filter(({ place }) => places.includes(place)).map(({ id }) => id);

const friends = feature<Circle, SocialityCommands>({
  module: Idx.MODULE,
  state: () => ({
    friends: [],
    blacks: [],
    actionPoints: [],
    hadActionPoints: [],
    receivePoint: 0,
    applicants: idsOf(58),
    given: [],
    timesAdvised: 0,
  }),
  loginData: () => undefined,
  stages: {
    veteran(circle, player) {
      circle.friends = idsOf(1, 2, 3, 5, 7, 8, 9, 12, 15, 17, 21, 25, 34);
      circle.applicants = idsOf(4, 11, 19, 30, 44);
      circle.blacks = idsOf(41, 57);
      circle.actionPoints = idsOf(1, 5, 8, 21);
      circle.given = idsOf(1, 2);
      player.tellReached('FRIENDS', circle.friends.length);
    },
  },
  presence(circle, isHere, player) {
    for (const id of circle.friends)
      realPlayer(id, player)?.push(Idx.MODULE, isHere ? Idx.PUSH_LOGIN : Idx.PUSH_LOGOUT, { id: player.id });
  },
  newDay(circle, player) {
    Object.assign(circle, { given: [], hadActionPoints: [], receivePoint: 0 });
    const generous = circle.friends.filter((id) => castMember(id)).slice(0, 3);
    for (const id of generous) if (!circle.actionPoints.includes(id)) givePoint(player, id);
  },
  answers: {
    [Idx.GET_MODULE_INFO]: ({ applicants, given, timesAdvised, ...info }, _args, player) => ({
      ...info,
      shortId: shortIdOf(player.id),
    }),
    [Idx.COMMAND_GET_SOCIALITY]: (circle, { page }, player) => ({ friends: pageOf(circle.friends, page, player) }),
    [Idx.GET_BLACKS]: (circle, { page }, player) => pageOf(circle.blacks, page, player),
    [Idx.GET_APPLYS]: (circle, { page }, player) => pageOf(circle.applicants, page, player),
    [Idx.COMMAND_RECOMMEND_FRIEND](circle, _args, player) {
      const known = [...circle.friends, ...circle.blacks];
      const strangers = castNear(baseVoOf(player).level, 40).filter(({ id }) => !known.includes(id));
      const first = (circle.timesAdvised++ * RECOMMENDED) % Math.max(1, strangers.length);
      return strangers.slice(first, first + RECOMMENDED).map(({ id }) => recordOf(id, player));
    },
    [Idx.COMMAND_SEARCH]: (_circle, { name }, player) => find((person) => person.name.includes(name), player),
    [Idx.SEARCH_BY_SHORT_ID]: (_circle, { shortId }, player) => find((person) => person.shortId === shortId, player),
    [Idx.COMMAND_APPLY_FRIEND](circle, { targets }, player) {
      if (isFull(circle)) refuse('好友数量已达到上限');
      for (const id of targets) {
        const asked = realPlayer(id, player);
        const { applicants, blacks } = asked?.stateOf(friends) ?? { applicants: [], blacks: [] };
        if (asked && ![...applicants, ...blacks].includes(player.id)) applyTo(asked, player.id);
      }
      player.world.at(player.world.now() + ANSWER_MS, () => {
        for (const id of targets) {
          if (!castMember(id) || circle.blacks.includes(id) || !befriend(id, player)) continue;
          seeCast(player.world, id);
          player.push(Idx.MODULE, Idx.PUSH_AGREE_APPLY, recordOf(id, player));
        }
      });
    },
    [Idx.COMMAND_AGREE_APPLY](_circle, { applicantId }, player) {
      agree([applicantId], player);
    },
    [Idx.ONE_KEY_AGREE_APPLY]({ applicants }, _args, player) {
      agree(applicants, player);
      return bare(0);
    },
    [Idx.COMMAND_REFUSE_APPLY](circle, { applicantId }) {
      circle.applicants = without(circle.applicants, applicantId);
    },
    [Idx.ONE_KEY_REJECT](circle) {
      circle.applicants = [];
      return bare(0);
    },
    [Idx.COMMAND_REMOVE_FRIEND](circle, { target }, player) {
      circle.friends = without(circle.friends, target);
      tellOfEnd(target, player);
    },
    [Idx.COMMAND_ADD_TO_BLACKLIST](circle, { targetId }, player) {
      const record = recordOf(targetId, player);
      circle.friends = without(circle.friends, targetId);
      circle.blacks = [...without(circle.blacks, targetId), targetId];
      tellOfEnd(targetId, player);
      return record;
    },
    [Idx.COMMAND_REMOVE_TO_BLACKLIST](circle, { targetId }) {
      circle.blacks = without(circle.blacks, targetId);
    },
    [Idx.SEND_POINT]({ given }, { targetId }, player) {
      if (given.includes(targetId)) refuse('今日已经赠送过了');
      give(given, [targetId], player);
    },
    [Idx.AUTO_SEND_POINT](circle, _args, player) {
      const others = circle.friends.filter((id) => !circle.given.includes(id));
      give(circle.given, others, player);
    },
    [Idx.DRAW_FRIEND_POINT](circle, { targetId }, player) {
      if (!circle.actionPoints.includes(targetId) || pointsLeft(circle) === 0) refuse('没有可领取的情谊');
      // A friend of several days may have given more than one.
      circle.actionPoints.splice(circle.actionPoints.indexOf(targetId), 1);
      circle.receivePoint++;
      return player.give(POINT_REWARD);
    },
    [Idx.DRAW_POINT](circle, _args, player) {
      const count = circle.actionPoints.splice(0, pointsLeft(circle)).length || refuse('没有可领取的情谊');
      circle.receivePoint += count;
      return { actionPoints: circle.actionPoints, rewardResults: player.give(POINT_REWARD, count) };
    },
  },
});
export default friends;

/** A friend gives the player a point. */
export function givePoint(player: Player, giverId: Id): void {
  const circle = player.stateOf(friends);
  seeCast(player.world, giverId);
  circle.actionPoints.push(giverId);
  circle.hadActionPoints.push(giverId);
  player.push(Idx.MODULE, Idx.PUSH_SEND_POINT, giverId);
}

/** Somebody asks to be the player's friend. */
export function applyTo(player: Player, applicantId: Id): void {
  seeCast(player.world, applicantId);
  player.stateOf(friends).applicants.push(applicantId);
  player.push(Idx.MODULE, Idx.PUSH_APPLY, null);
}

function befriend(id: Id, player: Player): boolean {
  const circle = player.stateOf(friends);
  circle.applicants = without(circle.applicants, id);
  if (circle.friends.includes(id) || isFull(circle)) return false;
  player.tellReached('FRIENDS', circle.friends.push(id));
  return true;
}

/** Accepts applications; real applicants hear of it. */
function agree(applicantIds: readonly Id[], player: Player): void {
  const applicants = applicantIds.flatMap((id) => realPlayer(id, player) ?? []);
  // Applicants may have found other friends since they asked.
  if (applicants.some((each) => isFull(each.stateOf(friends)))) refuse('对方好友数量已达到上限');
  for (const id of applicantIds) befriend(id, player);
  for (const each of applicants)
    if (befriend(player.id, each)) each.push(Idx.MODULE, Idx.PUSH_AGREE_APPLY, recordOf(player.id, each));
}

/** A real player loses the friend, too. */
function tellOfEnd(friendId: Id, player: Player): void {
  const friend = realPlayer(friendId, player);
  const circle = friend?.stateOf(friends);
  if (!friend || !circle?.friends.includes(player.id)) return;
  circle.friends = without(circle.friends, player.id);
  friend.push(Idx.MODULE, Idx.PUSH_REMOVE, player.id);
}

function give(given: Id[], ids: readonly Id[], player: Player): void {
  given.push(...ids);
  player.tell('FRIEND_POINT', ids.length);
  for (const id of ids) {
    const friend = realPlayer(id, player);
    if (friend) givePoint(friend, player.id);
  }
}

/** The real player with this id; none for one of the cast. */
function realPlayer(id: Id, { world }: Player): Player | undefined {
  return world.allPlayers().find((each) => each.id === `${id}`);
}

const isFull = ({ friends }: Circle) => friends.length >= SocialityGlobalSettingLO.FRIEND_COUNT_LIMIT;

function recordOf(playerId: Id, player: Player): FriendRecord {
  const { id, iconOutline: frameId, loginTime, vip: _vip, ...person } = personOf(player.world, `${playerId}`);
  const logoutTime = realPlayer(id, player)?.leftAt ?? loginTime;
  return { id, ...person, frameId, sendPoint: player.stateOf(friends).given.includes(id), logoutTime };
}

function find(isMeant: (person: { name: string; shortId: number }) => boolean, player: Player): FriendRecord | null {
  const others = player.world.allPlayers().filter((each) => each !== player);
  const real = others.map(({ id, name }) => ({ id, name, shortId: shortIdOf(id) }));
  const found = [...real, ...CAST].find(isMeant);
  return found ? recordOf(found.id, player) : null;
}

function pageOf(ids: readonly Id[], page: number, player: Player): FriendPage | null {
  const size = SocialityGlobalSettingLO.PAGE_SIZE;
  const data = ids.slice((page - 1) * size, page * size).map((id) => recordOf(id, player));
  return data.length > 0 ? { data } : null;
}

function pointsLeft({ receivePoint }: Circle): number {
  return SocialityGlobalSettingLO.Receive_Point_Limit - receivePoint;
}

function without(ids: readonly Id[], id: Id): Id[] {
  return ids.filter((each) => each !== id);
}
