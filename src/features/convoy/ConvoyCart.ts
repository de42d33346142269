import type { Route } from '#features/escort/map/journey';
import { MINUTE_MS } from '#framework/core/durations';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { GuardEscortGoodsConfigLO } from '#tables/convoy/GuardEscortGoodsConfigLO';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { GuardInsuranceConfigLO } from '#tables/convoy/GuardInsuranceConfigLO';
import type { GuardGoodsInfo, GuardViewGoodsInfo, GuildMember } from './records';

/** A member or a hired guard who has to be beaten before the cart. */
export interface Defender {
  id: Id;
  player: GuildMember;
  /** For a hired guard: the row of `GuardBodyguardConfigLO`. */
  bodyguardId?: number;
}

/** A cart on the convoys' road. There is one for each id: it gets the new records. */
export class ConvoyCart implements Route {
  /** What the last look at the cart has told. */
  view: GuardViewGoodsInfo | undefined;

  constructor(public info: GuardGoodsInfo) {}

  get id(): Id {
    return this.info.id;
  }

  get paths(): readonly number[] {
    return this.info.path;
  }

  get endTime(): number {
    return this.info.endTime;
  }

  /** Its grade of goods. */
  get guardGoodsLo() {
    return GuardGoodsConfigLO.get(this.info.baseId);
  }

  /** Whether the cart belongs to no guild. */
  get isSystem(): boolean {
    return !(Number(this.info.corpsId) > 0);
  }

  /** The part of its life that no robber can take: in percent here, in hit points next. */
  get minHpPer(): number {
    return this.info.insurancePer + this.lowHpPer;
  }

  get minHp(): number {
    const { insurancePer, maxHp } = this.info;
    return (insurancePer / 100) * maxHp + (this.guardGoodsLo?.lowHp ?? 0);
  }

  /** Whether no insurance would add anything more. */
  get isFullyInsured(): boolean {
    return this.info.insurancePer >= this.mostInsurancePer;
  }

  /** In percent. */
  get hpPer(): number {
    return (this.info.curHp / this.info.maxHp) * 100;
  }

  /** Hired guards, then members: the order in which they are fought. */
  get defenders(): Defender[] {
    const { monsterInfos, playerInfos } = this.view ?? {};
    return [
      ...Object.entries(monsterInfos ?? {}).map(([key, guard]) => ({
        id: idOf(key),
        player: guard.playerBaseVo,
        bodyguardId: guard.id,
      })),
      ...Object.entries(playerInfos ?? {}).map(([key, player]) => ({ id: idOf(key), player })),
    ];
  }

  /** Whether the cart has arrived or was destroyed, or nothing more can be taken from it. */
  get isOver(): boolean {
    const { curHp } = this.info;
    // Defenders who were seen beside it may have fallen since.
    const canBeAttacked = curHp > 0 && (this.defenders.length > 0 || curHp > this.minHp);
    return this.endTime <= TimerMgr.time || !canBeAttacked;
  }

  get residueMonsterSize(): number {
    return (this.guardGoodsLo?.bodyguardSize ?? 0) - this.info.monsterSize;
  }

  get residuePlayerGuardSize(): number {
    return (this.guardGoodsLo?.playerGuardSize ?? 0) - this.info.playerGuardSize;
  }

  /** The time of the whole way, in milliseconds. */
  get totalTime(): number {
    return (this.paths.length - 1) * legMs();
  }

  /** What it would bring now, beside its lowest rewards. */
  get extraRewards() {
    return extraRewardsOf(this.info.baseId, this.hpPer);
  }

  updateViewGoodsInfo(view: GuardViewGoodsInfo): void {
    this.view = view;
    this.info.curHp = view.curHp;
    this.info.insurancePer = view.insurancePer ?? 0;
  }

  /** Raises the insured part, but never beyond what the grade allows. */
  updateInsurancePer(insuranceId: number): void {
    const raised = this.info.insurancePer + (GuardInsuranceConfigLO.get(insuranceId)?.per ?? 0);
    this.info.insurancePer = Math.max(this.info.insurancePer, Math.min(this.mostInsurancePer, raised));
  }

  /** The part of its life that is safe without any insurance, in percent. */
  private get lowHpPer(): number {
    return ((this.guardGoodsLo?.lowHp ?? 0) / this.info.maxHp) * 100;
  }

  private get mostInsurancePer(): number {
    return (this.guardGoodsLo?.maxPer ?? 0) - this.lowHpPer;
  }
}

/** The server gets an id as it has sent it: as a number, unless that is too large for one. */
function idOf(key: string): Id {
  const id = Number(key);
  return Number.isSafeInteger(id) ? id : key;
}

/** What goods bring besides with this much left of them, in percent. */
export function extraRewardsOf(baseId: number, hpLeft: number) {
  const stages = GuardEscortGoodsConfigLO.getMulti(['baseId'], [baseId]);
  return (stages.filter(({ hpPer }) => hpPer <= hpLeft).at(-1) ?? stages[0])?.rewards;
}

/** How long a cart takes from one stronghold to the next. */
export function legMs(): number {
  return (GuardConfigValueLO.DEUCE_MINUTE ?? 0) * MINUTE_MS;
}
