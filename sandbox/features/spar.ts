import { ChatType } from '#features/chat/records';
import type { SparCommands, SparInfo, SparInvitation, SparOutcome } from '#features/spar/records';
import type { Id } from '#framework/requests/Commands';
import { SparModuleIdx as Idx } from '#net/protocol/SparModuleIdx';
import { SparValueConfigLO as Value } from '#tables/spar/SparValueConfigLO';
import { battleReport, hasAttackerWon } from '../battles/battleReport';
import { playerFighter } from '../battles/playerFighter';
import { CastMember } from '../cast/CastMember';
import { castNear } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { say, speakerOf } from './chat';
import martialArts from './martialArts';
import { baseVoOf } from './player';

/** How long an invitation waits for one of the cast. */
const WAIT_MS = 8000;

type Sparring = Player | CastMember;

/** The spars that nobody has accepted yet. */
interface Ring {
  lastId: number;
  waiting: Map<string, Sparring>;
}

const newRing = (): Ring => ({ lastId: 0, waiting: new Map() });

interface Spars extends SparInfo {
  initiateTime: number;
  dailyDrawTimes: number;
  rewardMap: Record<Id, boolean>;
  /** Whether the player has won, by the spars whose reward waits. */
  won: Record<Id, boolean>;
}

const fighterOf = (who: Sparring) => (who instanceof CastMember ? who.fighter() : playerFighter(who));
const voOf = (who: Sparring) => (who instanceof CastMember ? who.baseVo : baseVoOf(who));
const fightOf = (who: Sparring) => fighterOf(who).units[0].unitModelInfo.fight;

/** The first martial art of the lineup. */
function artOf(who: Sparring): number {
  if (who instanceof CastMember) return 1 + (who.level % 8);
  const { mainSlot2Id, vos } = who.stateOf(martialArts);
  return vos.find(({ id }) => id === mainSlot2Id[1])?.baseId ?? 1;
}

function invite(world: GameWorld, host: Sparring): number {
  const ring = world.shared(newRing);
  const id = ++ring.lastId;
  const params: SparInvitation = { id, maBaseId: artOf(host), role: voOf(host).roleId, fight: fightOf(host) };
  ring.waiting.set(`${id}`, host);
  say(world, {
    ...speakerOf(host),
    channel: Value.CHANNEL_ID,
    content: '',
    type: ChatType.SPAR,
    params: { ...params },
  });
  return id;
}

/** Fights the spar and tells everybody who has won. The player who had invited gets something, too. */
function accept(world: GameWorld, sparId: Id, guest: Sparring) {
  const { waiting } = world.shared(newRing);
  const host = waiting.get(`${sparId}`) ?? refuse('已有人接受切磋邀请');
  waiting.delete(`${sparId}`);
  const report = battleReport(world, { type: 'SPAR', attacker: fighterOf(guest), defender: fighterOf(host) });
  const isWin = hasAttackerWon(report);
  const { id, name, roleId } = voOf(guest);
  const inviter = voOf(host);
  const params: SparOutcome = {
    id: sparId,
    attacker: { id, name, roleId, score: fightOf(guest) },
    player: [{ id: inviter.id, name: inviter.name, skin: inviter.roleId, fight: fightOf(host) }],
    attackBaseId: artOf(guest),
    defendBaseId: artOf(host),
    win: isWin ? 'ATTACK' : 'DEFEND',
    rewards: true,
  };
  const type = ChatType.SPAR_FINISH;
  say(world, { ...speakerOf(host), channel: Value.CHANNEL_ID, content: '', type, params: { ...params } });
  if (!(host instanceof CastMember)) {
    const { won, rewardMap } = host.stateOf(spar);
    won[sparId] = !isWin;
    rewardMap[sparId] = true;
    host.push(Idx.MODULE, Idx.PUSH_FINISH_SPAR, sparId);
  }
  return { report, isWin };
}

const prizeOf = (isWin: boolean) => (isWin ? Value.SPAR_WIN_REWARD : Value.SPAR_FAIL_REWARD);

const spar = feature<Spars, SparCommands>({
  module: Idx.MODULE,
  state: () => ({ initiateTime: 0, dailyDrawTimes: 0, rewardMap: {}, won: {} }),
  loginData: ({ won: _, ...info }) => info,
  stages: {
    /** Somebody waits for an opponent, and another spar is over. */
    sparring(_state, player) {
      const { world } = player;
      const [first, second] = castNear(90, 2);
      if (!first || !second) return;
      const id = invite(world, player);
      accept(world, id, first);
      invite(world, second);
    },
  },
  newDay(state) {
    state.dailyDrawTimes = 0;
  },
  answers: {
    [Idx.INITIATE_SPAR](state, _args, player) {
      const { world } = player;
      if (world.now() < state.initiateTime + 1000 * Value.CD_TIME_SECONDS) refuse('请稍后再发起切磋');
      state.initiateTime = world.now();
      const id = invite(world, player);
      world.at(world.now() + WAIT_MS, () => {
        const [guest] = castNear(voOf(player).level ?? 1, 1);
        if (!guest || !world.shared(newRing).waiting.has(`${id}`)) return;
        seeCast(world, guest.id);
        accept(world, id, guest);
      });
      return id;
    },
    [Idx.SPAR](state, { sparId }, player) {
      const { report, isWin } = accept(player.world, sparId, player);
      const isPaid = state.dailyDrawTimes < Value.SPAR_DAILY_LIMIT_TIME;
      state.dailyDrawTimes++;
      return { battleReport: report, rewardResults: isPaid ? player.give(prizeOf(isWin)) : [] };
    },
    [Idx.DRAW_REWARD](state, { sparId }, player) {
      if (!state.rewardMap[sparId]) refuse('已领取奖励');
      if (state.dailyDrawTimes >= Value.SPAR_DAILY_LIMIT_TIME) refuse('今日奖励次数已用完');
      delete state.rewardMap[sparId];
      state.dailyDrawTimes++;
      return player.give(prizeOf(!!state.won[sparId]));
    },
  },
});

export default spar;
