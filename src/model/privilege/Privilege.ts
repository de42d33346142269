import { TimerMgr } from '#framework/time/TimerMgr';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';

export interface PrivilegeGrant {
  /** Row of `PrivilegedSettingLO`. */
  id: number;
  /** Server time in milliseconds; 0 or less for a privilege without end. */
  endTime: number;
}

/** A feature model or an activity that grants privileges. */
export interface PrivilegeSource {
  moduleId?: number | string;
  getPrivileges(): readonly PrivilegeGrant[] | undefined;
}

/**
 * One privilege that the player holds. Privileges with the same effect form a group, and their values add up. The
 * member that ends last is the head, and answers for the whole group.
 */
export class Privilege {
  /** The other members of the group. Only the head has them. */
  withPrivileges: readonly Privilege[] = [];
  readonly lo;
  readonly effect;

  constructor(
    readonly vo: PrivilegeGrant,
    readonly moduleIns: PrivilegeSource,
  ) {
    this.lo = PrivilegedSettingLO.get(vo.id);
    this.effect = this.lo?.effects?.[0];
  }

  static create(vo: PrivilegeGrant, source: PrivilegeSource): Privilege {
    return new Privilege(vo, source);
  }

  get id(): number {
    return this.vo.id;
  }

  get name(): string {
    return '';
  }

  get desc(): string {
    return this.lo?.desc ?? '';
  }

  /** Name of the `PrivilegeType`. */
  get type(): string {
    return this.effect?.type ?? '';
  }

  /** What the effect applies to, such as a kind of stamina. */
  get target(): string {
    return this.effect?.target ?? '';
  }

  get selfValue(): number {
    return this.effect?.value ?? 0;
  }

  /** The end of this privilege alone; Infinity if it has none. */
  get selfEndTime(): number {
    return this.vo.endTime > 0 ? this.vo.endTime : Number.POSITIVE_INFINITY;
  }

  /** The sum of the group's values. */
  get value(): number {
    return this.withPrivileges.reduce((sum, each) => sum + each.selfValue, this.selfValue);
  }

  /** The latest end in the group; 0 when a member has no end. */
  get endTime(): number {
    const latest = Math.max(this.selfEndTime, ...this.withPrivileges.map((each) => each.selfEndTime));
    return Number.isFinite(latest) ? latest : 0;
  }

  /** The earliest end in the group; 0 when no member has an end. */
  get minTime(): number {
    const earliest = Math.min(this.selfEndTime, ...this.withPrivileges.map((each) => each.selfEndTime));
    return Number.isFinite(earliest) ? earliest : 0;
  }

  /** Whether the whole group has ended. Only for the head. */
  isOverdue(): boolean {
    const { endTime } = this;
    return endTime > 0 && TimerMgr.time > endTime;
  }

  /** All members of the group, the head last. */
  getPrivileges(): readonly Privilege[] {
    return [...this.withPrivileges, this];
  }
}
