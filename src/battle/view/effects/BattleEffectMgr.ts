import { App } from '#framework/App';
import {
  EffectLayerType,
  EffectType,
  SkillEditorConfig,
  type SkillEditorEffectCfg,
  type SkillEditorSkillCfg,
} from '../../sim/data/SkillEditorConfig';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { BattleEvent } from '../base/BattleEvent';
import type { BattleRoom } from '../base/BattleRoom';
import { EffectCategory } from './EffectCategory';
import { EffectChainMgr } from './EffectChainMgr';
import type { EffectData } from './EffectData';
import type { EffectPlayer } from './EffectPlayer';
import { BlowupEffectPlayer } from './players/BlowupEffectPlayer';
import { BulletEffectPlayer } from './players/BulletEffectPlayer';
import { CameraAnimEffectPlayer } from './players/CameraAnimEffectPlayer';
import { CutAnimEffectPlayer } from './players/CutAnimEffectPlayer';
import { HitEffectPlayer } from './players/HitEffectPlayer';
import { MoveEffectPlayer } from './players/MoveEffectPlayer';
import { NormalEffectPlayer } from './players/NormalEffectPlayer';
import { ShakeEffectPlayer } from './players/ShakeEffectPlayer';
import { SlowEffectPlayer } from './players/SlowEffectPlayer';
import { SoundEffectPlayer } from './players/SoundEffectPlayer';
import { SpaceEffectPlayer } from './players/SpaceEffectPlayer';
import { StateEffectPlayer } from './players/StateEffectPlayer';

const PLAYERS: Readonly<Record<EffectType, new () => EffectPlayer>> = {
  [EffectType.Normal]: NormalEffectPlayer,
  [EffectType.BULLET]: BulletEffectPlayer,
  [EffectType.HIT]: HitEffectPlayer,
  [EffectType.SPACE]: SpaceEffectPlayer,
  [EffectType.Move]: MoveEffectPlayer,
  [EffectType.Shake]: ShakeEffectPlayer,
  [EffectType.Blowup]: BlowupEffectPlayer,
  [EffectType.State]: StateEffectPlayer,
  [EffectType.CutAnim]: CutAnimEffectPlayer,
  [EffectType.CameraAnim]: CameraAnimEffectPlayer,
  [EffectType.SoundAnim]: SoundEffectPlayer,
  [EffectType.SLOW]: SlowEffectPlayer,
};

type Actor = BattleActorBase | null | undefined;
type Targets = readonly BattleActorBase[] | null | undefined;

/** Starts, keeps and ends the effects of a room. */
export class BattleEffectMgr {
  private readonly store = new EffectChainMgr(() => this.room.poolMgr);
  private isStopped = false;
  private isActive = true;
  private lastId = 0;

  constructor(private readonly room: BattleRoom) {}

  get size(): number {
    return this.store.players.size;
  }

  /** Starts nothing while the room is paused or hidden. With `adition` the targets don't react. */
  playEffects(
    key: string,
    effects: readonly SkillEditorEffectCfg[] | null | undefined,
    actor: Actor,
    targets: Targets,
    category: EffectCategory,
    speed = 1,
    adition = false,
  ): void {
    if (this.isStopped || !this.isActive || !effects || !actor) return;
    // Copied, as the skill reuses its list while effects are still waiting.
    const kept = targets ? [...targets] : [];
    for (const cfg of effects) {
      this.playEffect({ id: ++this.lastId, loId: key, category, cfg, caster: actor, targets: kept, adition }, speed);
    }
  }

  playEffectById(actor: Actor, effectId: string, speed = 1): void {
    this.playEffectBySkillCfg(actor, SkillEditorConfig.ins.getSkillCfg(effectId, false), speed);
  }

  playEffectBySkillCfg(actor: Actor, skill: SkillEditorSkillCfg | null | undefined, speed = 1): void {
    if (skill) this.playEffects(skill.skillId, skill.effect_sing, actor, null, EffectCategory.NORMAL, speed);
  }

  removeEffect(player: EffectPlayer): void {
    this.store.delect(player);
  }

  removeEffectByEffectId(actor: Actor, effectId: string): void {
    if (actor) for (const player of this.getEffect(actor.unitId, EffectCategory.NORMAL, effectId)) player.exit();
  }

  delectById(actorId: string, category?: EffectCategory, key?: string): void {
    this.store.delectById(actorId, category, key);
  }

  getEffect(actorId: string, category?: EffectCategory, key?: string): EffectPlayer[] {
    return this.store.getEffect(actorId, category, key);
  }

  getWearEffect(actorId: string): EffectPlayer[] {
    return [...this.getEffect(actorId, EffectCategory.BUFF), ...this.getEffect(actorId, EffectCategory.PASSIVE)];
  }

  /** Hides and pauses all running effects, or shows them again. */
  setVisible(isVisible: boolean): void {
    for (const player of this.store.players) player.setVisible(isVisible);
  }

  stop(): void {
    this.isStopped = true;
    for (const player of this.store.players) player.stop();
  }

  resume(): void {
    this.isStopped = false;
    for (const player of this.store.players) player.resume();
  }

  /** With 1, the effects apply a changed speed of the room. */
  setSpeed(rate: number): void {
    for (const player of this.store.players) player.setSpeed(rate);
  }

  setActive(isActive: boolean): void {
    this.isActive = isActive;
    if (!isActive) this.clear();
  }

  clear(): void {
    this.store.clear();
  }

  /** Called when the battle is left. New effects can start in the next one. */
  exit(): void {
    this.clear();
    this.isStopped = false;
    this.isActive = true;
  }

  destroy(): void {
    this.clear();
  }

  private playEffect(data: EffectData, speed: number): void {
    const { cfg, caster } = data;
    if ((cfg.enemyHide && !caster.isAttacker) || !checkValid(cfg)) return;
    const { type, unitMgr } = this.room;
    if (type.heroSetsScene && setsScene(cfg) && (caster !== unitMgr.attackPlayer || cfg.type === EffectType.SPACE))
      return;
    const player = this.createEffect(data);
    this.store.add(player);
    player.play(speed || 1);
  }

  private createEffect(data: EffectData): EffectPlayer {
    const player = this.room.poolMgr.get(getEffectCls(data.cfg.type));
    player.data = data;
    player.groupId = data.caster.unitId;
    player.once(BattleEvent.EFFECT_PLAY_OVER, this, this.removeEffect);
    return player;
  }
}

/** True if the effect changes the whole scene. */
function setsScene({ type, layer }: SkillEditorEffectCfg): boolean {
  const { SPACE, SLOW, Shake, CutAnim } = EffectType;
  const isOnScreen = layer === EffectLayerType.ScreenUp || layer === EffectLayerType.ScreenDown;
  return isOnScreen || type === SPACE || type === SLOW || type === Shake || type === CutAnim;
}

/** A plain effect needs an animation. */
function checkValid({ type, res, action }: SkillEditorEffectCfg): boolean {
  return type !== EffectType.Normal || (res !== '' && action !== '');
}

/** A newer editor can write a type that doesn't exist here. */
function getEffectCls(type: EffectType): new () => EffectPlayer {
  if (type in PLAYERS) return PLAYERS[type];
  if (App.config?.isDebug) App.log.log('Battle-->createEffect找不到特效类型：', type);
  return NormalEffectPlayer;
}
