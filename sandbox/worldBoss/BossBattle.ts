import type { BattleFighterVo } from '#battle/sim/data/BattleInitInfo';
import { BattleType } from '#battle/sim/data/BattleType';
import { bossHpAt, rateAt } from '#features/worldBoss/phaseRules';
import type { BossDates, ScoreRecord } from '#features/worldBoss/records';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { FamousBossModuleIdx as Idx } from '#net/protocol/FamousBossModuleIdx';
import { FamousBossReviveConfigLO } from '#tables/famousBoss/FamousBossReviveConfigLO';
import { onSide, packed } from '../battles/battleReport';
import { type Fighter, namedMonster } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import type { CastMember } from '../cast/CastMember';
import { CAST } from '../cast/cast';
import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';
import { DEMONS, FIRST_DEMON } from '../tables/famousBoss/invasion';

/** How a player stands in the event. */
export interface Part {
  /** The player falls this many seconds after coming or rising. */
  staminaS: number;
  score: number;
  deathTimes: number;
  nextReviveTime: number;
  log: ScoreRecord[];
  robbed: ScoreRecord[];
}

const BATTLE_TYPE = BattleType.FAMOUS_BOSS_PVE.name;
const BOSS_UNIT = 'D1';
/** How many fight beside the player, at first and later. */
const ALLIES = { first: 7, most: 13 };
/** Seconds between two of each: what others gain, what the player does, the boss's life … */
const EVERY = { ownGain: 2, bossHp: 3, arrival: 4, rank: 5, theft: 9, robbery: 25, fall: 30 };
const KEPT_RECORDS = 40;
/** The boss falls this long before the event ends. */
const TRIUMPH_MS = 15_000;

export const demonOf = (time: number) => new Date(time).getDay() || 7;

/**
 * What the server tells one player of the event, second by second. Nobody simulates anything: the crowd, its score and
 * the fallen follow a clock.
 */
export class BossBattle {
  private readonly allies: CastMember[] = [];
  private second = 0;
  private fallsAt = 0;
  private isRunning = false;

  constructor(
    private readonly player: Player,
    private readonly part: Part,
    private readonly dates: BossDates,
    /** The battles of all players, this one too. */
    private readonly all: ReadonlyMap<Player, BossBattle>,
  ) {}

  /** Sends the battle to the client, also to one that has lost sight of it. */
  begin(): void {
    const { player, allies, dates } = this;
    while (allies.length < ALLIES.first) this.recruit();
    const id = demonOf(dates.start);
    const demon = onSide(namedMonster(FIRST_DEMON + id - 1, Object.values(DEMONS)[id - 1] ?? ''), 'D');
    const [body] = demon.units ?? [];
    if (body) body.values = { ...body.values, HP: this.bossHp(body.values?.HP_MAX) };
    const fighterVos = [this.hero(), ...allies.map((ally) => this.ally(ally)), demon];
    const info = { sceneId: 1, seed: 1, battleType: BATTLE_TYPE, fighterVos };
    player.push(BattleModuleIdx.MODULE, BattleModuleIdx.PUSH_BATTLE_INIT_INFO_2G, packed(player.world, info));
    this.fallsAt = this.second + this.part.staminaS;
    if (!this.isRunning) this.beat();
    this.isRunning = true;
  }

  rise(): void {
    this.part.nextReviveTime = 0;
    this.fallsAt = this.second + this.part.staminaS;
    this.report({ type: 'JOIN_SCENE', owner: null, fighterVo: this.hero() });
  }

  fall(): void {
    const { part, player } = this;
    part.deathTimes++;
    const { reviveTimeSeconds = 0 } =
      FamousBossReviveConfigLO.get(part.deathTimes) ?? FamousBossReviveConfigLO.getLast() ?? {};
    part.nextReviveTime = player.world.now() + 1000 * reviveTimeSeconds;
    this.report({ type: 'DEATH', owner: 'A1' });
  }

  get isWon(): boolean {
    return this.player.world.now() >= this.dates.end - TRIUMPH_MS;
  }

  private beat(): void {
    const { dates, part } = this;
    const { world } = this.player;
    const now = world.now();
    if (now >= dates.end) return;
    if (this.isWon) {
      this.report({ type: 'DEATH', owner: BOSS_UNIT, hp: 0 });
      return;
    }
    this.second++;
    const isAlive = part.nextReviveTime === 0;
    this.fightOn(isAlive);
    if (now >= dates.robber) this.rob(this.second);
    if (isAlive && this.second >= this.fallsAt) this.fall();
    else if (!isAlive && now >= part.nextReviveTime) this.rise();
    world.at(now + 1000, () => this.beat());
  }

  /** Tells who has struck the boss in this second, who comes and who falls. */
  private fightOn(isAlive: boolean): void {
    const { second, allies } = this;
    const isDue = (every: number) => second % every === 0;
    const ally = allies[second % allies.length];
    const rate = rateAt((this.player.world.now() - this.dates.start) / MINUTE_MS);
    const earned = (points: number) => Math.round(points * rate);
    if (ally) this.tell({ attacker: ally.id, attackerName: ally.name, score: earned(20 + ((second * 37) % 80)) });
    if (isAlive && isDue(EVERY.ownGain)) {
      const gain = { ...this.self, score: earned(60 + ((second * 53) % 90)) };
      for (const battle of this.all.values()) battle.tell(gain);
    }
    if (isDue(EVERY.bossHp)) this.report({ type: 'BOSS_HP', owner: BOSS_UNIT, hp: this.bossHp() });
    if (isDue(EVERY.rank)) this.player.push(Idx.MODULE, Idx.PUSH_RANK_CHANGE, null);
    if (isDue(EVERY.arrival) && allies.length < ALLIES.most) {
      this.report({ type: 'JOIN_SCENE', owner: null, fighterVo: this.ally(this.recruit()) });
    }
    if (ally && isDue(EVERY.fall)) this.replace(ally);
  }

  /** One of the cast falls, and returns after a while. */
  private replace(ally: CastMember): void {
    const { world } = this.player;
    const fighterVo = this.ally(ally);
    this.report({ type: 'DEATH', owner: fighterVo.units?.[0]?.id ?? null });
    world.at(world.now() + 10_000, () => this.report({ type: 'JOIN_SCENE', owner: null, fighterVo }));
  }

  private rob(second: number): void {
    const [robber, victim] = [CAST[second % 9], CAST[10 + (second % 11)]];
    if (!robber || !victim) return;
    const attack = { attacker: robber.id, attackerName: robber.name, score: 30 + (second % 40) };
    const { attacker: defender, attackerName: defenderName } = this.self;
    if (second % EVERY.robbery === 0) this.tell({ ...attack, defender, defenderName });
    else if (second % EVERY.theft === 0) this.tell({ ...attack, defender: victim.id, defenderName: victim.name });
  }

  private get self() {
    const { id: attacker, name: attackerName } = this.player;
    return { attacker, attackerName };
  }

  private recruit(): CastMember {
    // Seven apart: neighbours in the cast differ in their looks, and so all of these are seen.
    const ally = CAST[(7 * this.allies.length + 1) % CAST.length] as CastMember;
    this.allies.push(ally);
    return ally;
  }

  private hero(): BattleFighterVo {
    return onSide(withoutCompanions(playerFighter(this.player)), 'A');
  }

  private ally(ally: CastMember): BattleFighterVo {
    return onSide(withoutCompanions(ally.comrade()), 'A', 1 + this.allies.indexOf(ally));
  }

  private bossHp(most = namedMonster(FIRST_DEMON, '').units[0].values?.HP_MAX): number {
    const now = this.player.world.now();
    return this.isWon ? 0 : Math.round((most ?? 0) * bossHpAt(now, this.dates));
  }

  private tell(record: ScoreRecord): void {
    const { part, player } = this;
    part.log = [...part.log, record].slice(-KEPT_RECORDS);
    if (record.attacker === player.id) part.score += record.score;
    if (record.defender === player.id) {
      part.score -= record.score;
      part.robbed.push(record);
    }
    player.push(Idx.MODULE, Idx.PUSH_HISTORY, record);
  }

  private report(record: Record<string, unknown>): void {
    const { player } = this;
    const told = { time: 0, battleType: BATTLE_TYPE, ...record };
    player.push(BattleModuleIdx.MODULE, BattleModuleIdx.PUSH_BATTLE_REPORT, packed(player.world, told));
  }
}

/** They would fight unseen, and everybody would stand still for each of their attacks. */
function withoutCompanions({ units: [hero], ...fighter }: Fighter): Fighter {
  return { ...fighter, units: [hero] };
}
