import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import type { BattleMAInfoVo } from '../../sim/data/BattleInitInfo';
import type { SkillEffectTarget } from '../../sim/data/BattleRecords';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import type { SkillRow } from '../../sim/data/rows';
import type { SkillEditorEffectCfg, SkillEditorSkillCfg, SkillEditorSoundCfg } from '../../sim/data/SkillEditorConfig';
import { SHSkillType } from '../../sim/skill/SHSkillType';
import { evaluate } from '../../sim/unit/formulaInputs';
import type { ActorSkillView } from '../actors/BattleActorBase';
import { RoomObject } from '../base/RoomObject';
import { EffectCategory } from '../effects/EffectCategory';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import type { RoundActor } from '../round/RoundActor';
import { bulletFlightMs, SHORTEST_WAIT_MS } from './skillTiming';

const SHORTEST_REST_MS = 23;

export type Entries = readonly SkillEffectTarget[];

/** Shows one skill of one unit: `sing` when the cast begins, `play` when it is released. */
export abstract class RoundSkillView extends RoomObject<BaseBattleScene> implements ActorSkillView {
  /** Set by `init`. */
  declare caster: RoundActor;
  declare skillConfig: SkillEditorSkillCfg;
  /** Id of the skill or passive in the simulation. */
  skillId = '';
  targetActors: RoundActor[] = [];
  /** The cooldown before the caster's attributes shorten it, in ms. */
  cd = 0;
  /** Room time at which the skill is ready again. */
  nextPlayTime = 0;
  /** Room time at which the cast began. */
  castTime = 0;
  /** For how long the battle has stood still since then. */
  heldMs = 0;
  private isReleased = false;

  protected onSing?(): Promise<void> | void;
  protected onPlay?(entries: Entries): Promise<void> | void;

  /** Id of its presentation in the skill editor, under which its effects are also kept. */
  get id(): string {
    return this.skillConfig.skillId;
  }

  protected override onInit(caster: RoundActor, skillConfig: SkillEditorSkillCfg, skillId: string): void {
    this.caster = caster;
    this.skillConfig = skillConfig;
    this.skillId = skillId;
    this.cd = (this.getSkillLO() ?? SHPassiveConfigLO.get(skillId))?.cd ?? 0;
    this.nextPlayTime = 0;
    this.targetActors = [];
  }

  async sing(targetIds: readonly string[]): Promise<void> {
    if (this.room.isEnd) return;
    this.begin(targetIds);
    await this.onSing?.();
    // The release may already have come in the same frame.
    if (!this.isReleased) this.leaveCaster();
  }

  async play(entries: Entries): Promise<void> {
    if (this.room.isEnd) return;
    this.isReleased = true;
    this.caster.playSkillStart(this, false);
    this.targetActors = this.room.unitMgr.getActorsByIds(entries.map(({ owner }) => owner));
    await this.onPlay?.(entries);
    this.leaveCaster();
  }

  /** Makes the skill ready later, if it isn't ready yet. */
  hold(ms: number): void {
    if (this.nextPlayTime <= this.timer.currTimer) return;
    this.nextPlayTime += ms;
    this.heldMs += ms;
  }

  break(): void {
    const { effectMgr } = this.room;
    effectMgr.delectById(this.caster.unitId, EffectCategory.SING, this.id);
    for (const { unitId } of this.targetActors) effectMgr.delectById(unitId, EffectCategory.EFFECT, this.id);
    this.caster.spine?.setSpeedRate(1);
  }

  getMaVo(): BattleMAInfoVo | undefined {
    return this.caster.data.getMaVo(this.skillId);
  }

  getSkillLO(): SkillRow | undefined {
    return HSkillConfigLO.get(this.skillId);
  }

  /** The cooldown of a cast that begins now, in ms. Nothing shortens that of a passive. */
  private get cooldown(): number {
    if (!this.getSkillLO()) return this.cd;
    const { CD_REDUCE = 0 } = this.caster.data.attr;
    return evaluate('BATTLE:SKILL_COOLDOWN', { BASE_COOLDOWN: this.cd, CD_REDUCE });
  }

  /** Room time since the start of the cast. */
  protected get elapsed(): number {
    return this.timer.currTimer - this.castTime;
  }

  /** The time from the release to the hit. */
  protected get hitDelay(): number {
    return this.skillConfig.hitTime - this.skillConfig.singTime;
  }

  /** Duration of the whole cast: that of its animation, or the editor's value if it is longer. */
  protected get castLength(): number {
    const { action, speed, afterTime } = this.skillConfig;
    return Math.max(action ? (this.caster.spine?.getAnimTime(action) ?? 0) / speed : 0, afterTime);
  }

  protected begin(targetIds: readonly string[]): void {
    this.isReleased = false;
    this.targetActors = this.room.unitMgr.getActorsByIds(targetIds);
    this.castTime = this.timer.currTimer;
    this.heldMs = 0;
    this.nextPlayTime = this.castTime + this.cooldown;
    this.caster.playSkillStart(this);
  }

  /** The wait is cancelled with the view, and then the code after it doesn't run. */
  protected wait(ms: number): Promise<void> | undefined {
    return ms > SHORTEST_WAIT_MS ? this.WaitForMS(ms, this) : undefined;
  }

  protected rest(ms: number): Promise<void> | undefined {
    return ms > SHORTEST_REST_MS ? this.WaitForMS(ms, this) : undefined;
  }

  /** Plays the skill's own animation at its own speed, and then the standing one. */
  protected playOwnAction(): void {
    const { action, speed } = this.skillConfig;
    if (!action) return;
    this.caster.spine?.setSpeedRate(speed);
    this.caster.spine?.playAnimOnEndRunStand(action);
  }

  protected playSingEffect(): void {
    const art = this.getMaVo();
    const isGreat = this.caster.isAttacker && art && MartialArtsConfigLO.get(art.baseId)?.isGreat;
    if (isGreat) this.playSound(this.skillConfig.sound_sing);
    this.playEffects(this.skillConfig.effect_sing, EffectCategory.SING);
  }

  protected playRelease(): void {
    this.playEffects(this.skillConfig.effect_release, EffectCategory.RELEASE);
  }

  protected playEffects(effects: readonly SkillEditorEffectCfg[] | null, category: EffectCategory): void {
    if (this.room.isEnd) return;
    this.room.effectMgr.playEffects(this.id, effects, this.caster, this.targetActors, category, this.skillConfig.speed);
  }

  /** Shows the hits on the skill's targets. */
  protected playHits(entries: Entries): void {
    for (const entry of entries) this.playEffect(entry);
  }

  /** Flight time of the skill's bullet, or the time to the hit if it has none. */
  protected getTrackSkillHitTime(): number {
    return bulletFlightMs(this.skillConfig, this.caster, this.targetActors[0]) ?? Math.max(0, this.hitDelay);
  }

  private playEffect({ owner }: SkillEffectTarget): void {
    const target = this.room.isEnd ? null : this.room.unitMgr.getActorById(owner);
    if (!target) return;
    const { multiDamage, effect_Effect, speed } = this.skillConfig;
    if (!multiDamage) target.spine?.playDodge();
    else if (!target.data.isDodgeing) {
      const { effectMgr } = this.room;
      const adition = !this.breaks(target);
      effectMgr.playEffects(this.id, effect_Effect, this.caster, [target], EffectCategory.EFFECT, speed, adition);
    }
  }

  /** True if the target reacts to the hit. */
  private breaks(target: RoundActor): boolean {
    if (this.caster.type === BattleUnitType.PARTNER || target.states?.isBaTi()) return false;
    return this.getBreakOther(0) && !target.isUnbreakable;
  }

  private getBreakOther(section: number): boolean {
    const row = this.getSkillLO();
    if (!row || row.skillType === SHSkillType.NORMAL) return false;
    return row.breakOther === 1 || (row.breakOther === 2 && this.skillConfig.getBreakOther(section));
  }

  private playSound({ res, delayTime }: SkillEditorSoundCfg): void {
    if (res && !this.room.isEnd) this.addTimer(delayTime, () => this.caster.sound?.play(res));
  }

  /** Does nothing if the caster has already started another skill. */
  private leaveCaster(): void {
    if (this.caster.curSkill === this) this.caster.emptySkill();
  }
}
