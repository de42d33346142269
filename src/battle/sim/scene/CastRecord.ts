/** The results of one cast, passive, buff or element. */
export class CastRecord {
  readonly targetDamages = new Map<string, number>();
  totalDamage = 0;
  effectCount = 0;
  hitCount = 0;
  criticalCount = 0;
  dodgeCount = 0;
  blockCount = 0;
  /** In real ms since the start of the battle. */
  endTime = 0;
  targetHp = 0;
  targetId = '';

  constructor(
    readonly skillType: 'skill' | 'passive' | 'buff' | 'element',
    readonly casterId: string,
    readonly skillId: string,
    /** In battle time. */
    readonly castTime: number,
  ) {}

  addDamage(targetId: string, damage: number): void {
    this.totalDamage += damage;
    this.targetDamages.set(targetId, (this.targetDamages.get(targetId) ?? 0) + damage);
  }
}

/** The casts of one skill by one unit. */
export class SkillTotals {
  readonly casts: CastRecord[] = [];
  totalCasts = 0;
  totalDamage = 0;
  minDamage = 0;
  maxDamage = 0;
  totalHits = 0;
  totalCriticals = 0;
  totalDodges = 0;
  totalBlocks = 0;

  constructor(readonly casterId: string) {}

  add(cast: CastRecord): void {
    this.casts.push(cast);
    this.totalCasts++;
    this.totalDamage += cast.totalDamage;
    if (cast.totalDamage > 0) {
      this.minDamage = this.minDamage > 0 ? Math.min(this.minDamage, cast.totalDamage) : cast.totalDamage;
      this.maxDamage = Math.max(this.maxDamage, cast.totalDamage);
    }
    this.totalHits += cast.hitCount;
    this.totalCriticals += cast.criticalCount;
    this.totalDodges += cast.dodgeCount;
    this.totalBlocks += cast.blockCount;
  }

  get avgDamage(): number {
    return this.totalDamage / this.totalCasts;
  }

  get hitRate(): number {
    return this.rate(this.totalHits + this.totalCriticals);
  }

  get criticalRate(): number {
    return this.rate(this.totalCriticals);
  }

  get dodgeRate(): number {
    return this.rate(this.totalDodges);
  }

  get blockRate(): number {
    return this.rate(this.totalBlocks);
  }

  private rate(count: number): number {
    const all = this.totalHits + this.totalCriticals + this.totalDodges + this.totalBlocks;
    return all > 0 ? count / all : 0;
  }
}
