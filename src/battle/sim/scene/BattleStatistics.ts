import { hostConsole } from '#framework/core/hostConsole';
import { hostSources } from '#framework/core/hostSources';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { SHEventType } from '../core/SHEventType';
import type { BattleInitInfo } from '../data/BattleInitInfo';
import type { AttrChange, BattleRecord, DamageRecord } from '../data/BattleRecords';
import { BattleUnitType } from '../data/BattleUnitType';
import { DamageState } from '../data/DamageState';
import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from '../unit/SHUnit';
import { CastRecord, SkillTotals } from './CastRecord';
import type { SHBattleScene } from './SHBattleScene';

const EXPIRY_MS = 10000;

/** Adds up what each skill did and prints it at the end. Helps in developing battles and doesn't influence them. */
export class BattleStatistics {
  private scene!: SHBattleScene;
  private info!: BattleInitInfo;
  private startTime = 0;
  private readonly openCasts = new Map<string, CastRecord>();
  private readonly latestSkill = new Map<string, string>();
  private readonly totals = new Map<string, SkillTotals>();
  /** The results of passives, buffs and elements. */
  private readonly others: CastRecord[] = [];

  init(scene: SHBattleScene, info: BattleInitInfo): void {
    this.scene = scene;
    this.info = info;
    this.startTime = hostSources.now();
    scene.on(SHEventType.SING, this, this.sing);
  }

  sing(unit: SHUnit, skill: SHSkill): void {
    this.startSkillCast(unit.id, skill.skillId, this.scene.execTime);
  }

  startSkillCast(casterId: string, skillId: string, time: number): void {
    const latest = this.latestSkill.get(casterId);
    const open = latest === undefined ? undefined : this.openCast(casterId, latest, time);
    if (open) this.finishSkillCast(casterId, keyOf(open));
    this.latestSkill.set(casterId, skillId);
    const cast = new CastRecord('skill', casterId, skillId, time);
    this.openCasts.set(keyOf(cast), cast);
  }

  /** The results of the cast. Null if it isn't open. */
  finishSkillCast(casterId: string, key: string): object | null {
    const cast = this.openCasts.get(key);
    if (!cast) return null;
    this.openCasts.delete(key);
    const totalsKey = `${casterId}_${cast.skillId}`;
    const totals = this.totals.get(totalsKey) ?? new SkillTotals(casterId);
    this.totals.set(totalsKey, totals);
    totals.add(cast);
    const { skillId, totalDamage, effectCount, hitCount, criticalCount, dodgeCount, blockCount } = cast;
    const targetDamages = [...cast.targetDamages].map(([targetId, damage]) => ({ targetId, damage }));
    const counts = { effectCount, hitCount, criticalCount, dodgeCount, blockCount };
    return { skillId, casterId, totalDamage, targetCount: targetDamages.length, ...counts, targetDamages };
  }

  /** `key`: caster and skill, joined by "_". */
  getSkillStats(key: string): SkillTotals | undefined {
    return this.totals.get(key);
  }

  getAllSkillStats(): SkillTotals[] {
    return [...this.totals.values()];
  }

  cleanupExpiredCasts(now: number, age = EXPIRY_MS): void {
    for (const [key, cast] of this.openCasts) if (now - cast.castTime > age) this.openCasts.delete(key);
  }

  reset(): void {
    this.totals.clear();
    this.openCasts.clear();
  }

  /** Called with every record of the battle. */
  addReport(record: BattleRecord): void {
    if (record.type === 'Damage') this.addDamage(record);
    else if (record.type === 'PASSIVE') {
      this.addOther(
        new CastRecord('passive', `${record.owner}`, `${record.passiveId}`, record.time),
        record.id2AttrChange,
      );
    } else if (record.type === 'BUFF') {
      const buff = new CastRecord('buff', record.casterId ?? '', `${record.buffId}`, record.time);
      this.addOther(buff, record.attrChange && { [`${record.owner}`]: record.attrChange });
    } else if (record.type === 'ELEMENT_DAMAGE') {
      const open = this.openCast(record.casterId, undefined, record.time);
      const element = new CastRecord('element', record.casterId, open?.skillId ?? '', record.time);
      this.addOther(element, { [`${record.owner}`]: record.attrChange });
      open?.addDamage(`${record.owner}`, damageOf(record.attrChange));
    } else if (record.type === 'END') {
      for (const cast of [...this.openCasts.values()]) this.finishSkillCast(cast.casterId, keyOf(cast));
      this.print();
    }
  }

  private addDamage(record: DamageRecord): void {
    const skillId = this.latestSkill.get(record.castId);
    const cast = skillId === undefined ? undefined : this.openCast(record.castId, skillId, record.time);
    if (!cast) return;
    const targetId = `${record.owner}`;
    cast.effectCount++;
    cast.addDamage(targetId, damageOf(record.id2AttrChange?.[targetId]));
    this.note(cast, targetId);
    if (record.state & DamageState.HIT) cast.hitCount++;
    if (record.state & DamageState.CRITICAL) cast.criticalCount++;
    if (record.state & DamageState.BLOCK) cast.blockCount++;
    if (record.state & DamageState.DODGE) cast.dodgeCount++;
  }

  private addOther(entry: CastRecord, changes: Record<string, AttrChange> | null): void {
    for (const [unitId, change] of Object.entries(changes ?? {})) {
      const damage = damageOf(change);
      if (damage === 0) continue;
      entry.addDamage(unitId, damage);
      this.note(entry, unitId);
    }
    if (entry.totalDamage > 0) this.others.push(entry);
  }

  private note(entry: CastRecord, targetId: string): void {
    entry.endTime = hostSources.now() - this.startTime;
    entry.targetId = targetId;
    entry.targetHp = this.scene.unitMgr.getUnitById(targetId)?.attrs.hp ?? 0;
  }

  /** The caster's last cast that had begun at this time. Without a skill id, any skill counts. */
  private openCast(casterId: string, skillId: string | undefined, time: number): CastRecord | undefined {
    let found: CastRecord | undefined;
    for (const cast of this.openCasts.values()) {
      if (cast.casterId !== casterId || cast.castTime > time) continue;
      if (skillId !== undefined && cast.skillId !== skillId) continue;
      if (!found || cast.castTime >= found.castTime) found = cast;
    }
    return found;
  }

  private print(): void {
    const casts = this.getAllSkillStats().flatMap((totals) => totals.casts);
    for (const entry of [...casts, ...this.others].sort((a, b) => a.endTime - b.endTime)) {
      const caster = this.scene.unitMgr.getUnitById(entry.casterId);
      const target = this.scene.unitMgr.getUnitById(entry.targetId);
      if (!caster || !target) continue;
      const skill = caster.skills.getSkills().find(({ skillId }) => skillId === entry.skillId);
      const name = (skill?.maConfigLo?.name ?? entry.skillId) + (entry.skillType === 'element' ? '元素伤害' : '');
      hostConsole.log(
        `技能释放者:${this.nameOf(caster)} 目标:${this.playerName(target)} 技能:${name} 技能类型:${entry.skillType}`,
        `释放时间:${Math.floor(entry.endTime)} 伤害:${short(entry.totalDamage)} 剩余血量:${short(entry.targetHp)}`,
      );
    }
  }

  private nameOf(unit: SHUnit): string {
    if (unit.data.type === BattleUnitType.PLAYER) return this.playerName(unit);
    const name = PetBaseConfigLO.get(unit.data.baseId ?? '')?.name;
    return name ? `${unit.isAttack ? 'A' : 'D'}:${name}` : unit.id;
  }

  private playerName(unit: SHUnit): string {
    if (unit.data.type !== BattleUnitType.PLAYER) return '';
    return (unit.isAttack ? this.info.attackerVo : this.info.defendVo).modelInfo?.name ?? '';
  }
}

function keyOf({ casterId, skillId, castTime }: CastRecord): string {
  return `${casterId}_${skillId}_${castTime}`;
}

function damageOf(change: AttrChange | undefined): number {
  return Math.max(0, -(change?.['HP'] ?? 0));
}

function short(value: number): string {
  return value > 10000 ? `${(value / 10000).toFixed(2)}万` : value.toFixed(2);
}
