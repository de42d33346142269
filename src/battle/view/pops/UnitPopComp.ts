import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { GameScreen } from '#engine/camera/GameScreen';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import { UIUtil } from '#ui/UIUtil';
import { DamageState } from '../../sim/data/DamageState';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { BuiltInEffect } from '../base/BuiltInEffect';
import type { BattlePopItem } from './BattlePopItem';
import { BuffCornerMark } from './BuffCornerMark';
import {
  between,
  CritDamagePop,
  DamagePop,
  DodgeReducePop,
  ElementDamagePop,
  HealPop,
  type NumberPop,
  ShieldPop,
  SumPop,
  widthOf,
} from './numberPops';
import { BattlePopType, PopStateType } from './popKinds';
import { StatePop } from './StatePop';

/** The views that a room's pool must know before the first hit. */
export const POP_VIEWS = [
  DamagePop,
  CritDamagePop,
  HealPop,
  ShieldPop,
  DodgeReducePop,
  ElementDamagePop,
  SumPop,
  StatePop,
  BuffCornerMark,
];

const ELEMENT_EFFECTS: Readonly<Record<string, string>> = {
  HUO: BuiltInEffect.Hit_HUO,
  BING: BuiltInEffect.Hit_Bing,
  XUAN: BuiltInEffect.Hit_Xuan,
  DU: BuiltInEffect.Hit_Du,
};

/**
 * Distance of these kinds behind the unit's back. Each kind has its own stack, which would otherwise cover the damage
 * numbers or the face. That of the shield is in front, as a shield takes the hit before the unit.
 */
const SET_BACK: Readonly<Partial<Record<BattlePopType, number>>> = {
  [BattlePopType.state]: 96,
  [BattlePopType.addHp]: 130,
  [BattlePopType.shield]: -105,
};

/** Puts the element numbers between the rows of the damage numbers. */
const ELEMENT_LIFT = 50;
const ELEMENT_ROW = -30;
const rowOf = (pop: BattlePopItem): number => (pop.type === BattlePopType.additional ? ELEMENT_ROW : 0);

/** If two fighters are this close, each one's numbers are moved further to his own back. */
const AT_HAND = { distance: 240, back: 60 };

/**
 * Units of a side that are hit this close together have their numbers side by side. Critical ones are smaller, and in
 * every other column they are between the rows of the neighbours.
 */
const KNOT = { width: 140, columns: 3, apart: 145, critSize: 0.62, critLift: 48 };

/** Units this far outside the screen aren't visible, so their numbers aren't moved inwards. */
const BODY_RADIUS = 60;

/** Moves a word away to make room for the next one. One third of them also moves up, and one third down. */
const WORD_DRIFT = { x: 60, y: [0, 20, -20], ms: 700 };

/** Moves a sum off the head bar, as it is shown for long. */
const OFF_BAR = { y: 34, ms: 160 };

/** In group battles, the look of numbers on units that the HUD doesn't show. */
const QUIET = { size: 0.66, alpha: 0.85 };

/**
 * Damage numbers of a giant move off his body: those by the player's own hits are large and go to the sky above the
 * player, and all others go to the edge behind the giant. Critical ones start higher, and must not cover what is there.
 */
const FLUNG = { own: -400, ownY: -90, ownCritY: -145, others: 400, ms: 300, size: 0.72, alpha: 0.8 };

const SCALE = 0.8;
const GAP = 16;
/** Opacity in a stack, from the newest number on. The last three are read, the others show how many there were. */
const FADING = [1, 0.9, 0.7, 0.2];
/** Critical numbers are large and fade sooner, as their stack would otherwise reach the HUD. */
const CRIT_FADING = [1, 0.6, 0.2];
/** After this many numbers, a stack starts at its bottom again. */
const STACK_SIZE = 9;
const STACK = { height: 230, spread: 20 };
const GIANT_STACK = { height: 330, spread: 86 };

/** The heights that words use in turn. */
const WORD_HEIGHTS = [170, 205, 135];
/** Width of a word with two characters, for use while its picture is loading. */
const WORD_WIDTH = 100;

const isNumber = (pop: BattlePopItem): pop is NumberPop => pop.type !== BattlePopType.state;

/** Shows the numbers and words above a unit. Shows none if the room isn't visible. */
export class UnitPopComp extends ActorComponent<BattleActorBase> {
  /** The shown items, the oldest first. */
  private readonly effects: BattlePopItem[] = [];
  private wordsSaid = 0;
  private readonly giveBack = (pop: BattlePopItem): void => {
    this.effects.splice(this.effects.indexOf(pop), 1);
    this.poolMgr.recover(pop);
  };

  /** `hitState` holds `DamageState` bits. */
  changeHp(value: number, hitState = 0, casterId: string | null = null): void {
    this.playState(hitState);
    if (value > 0) this.popNumber(HealPop, value);
    else if (value < 0) {
      const isOwnBlow = !!casterId && casterId === this.room.unitMgr.attackPlayer?.unitId;
      this.popNumber(hitState & DamageState.CRITICAL ? CritDamagePop : DamagePop, value, '', isOwnBlow);
    }
  }

  changeShield(value: number, hitState = 0): void {
    this.playState(hitState);
    if (value) this.popNumber(ShieldPop, value);
  }

  additionalHp(value: number, element: string): void {
    if (!value) return;
    if (value > 0) this.popNumber(HealPop, value);
    else this.popNumber(ElementDamagePop, value, element);
    const effectId = ELEMENT_EFFECTS[element];
    if (effectId) this.room.effectMgr.playEffectById(this.actor, effectId);
  }

  changeDodge(value: number): void {
    if (value) this.popNumber(DodgeReducePop, value);
  }

  playState(hitState: number): void {
    if (hitState & DamageState.DODGE) this.playPopState(PopStateType.DODGE);
    if (hitState & DamageState.BLOCK) this.playPopState(PopStateType.GeDang);
    if (hitState & DamageState.ARMOR_BREAK) this.playPopState(PopStateType.YiShang);
  }

  playPopState(state: PopStateType): void {
    this.popPicture(`img_state_${state}`);
  }

  playPopStateByEffectId(effectId: string | null | undefined): void {
    const picture = effectId && EffectShowConfigLO.get(effectId)?.pop;
    if (picture) this.popPicture(picture);
  }

  pause(): void {
    for (const pop of this.effects) pop.pause();
  }

  resume(): void {
    for (const pop of this.effects) pop.resume();
  }

  protected override onActive(isActive: boolean): void {
    if (isActive) this.resume();
    else this.pause();
  }

  protected override onClear(): void {
    for (const pop of this.effects.splice(0)) this.poolMgr.recover(pop);
    this.wordsSaid = 0;
  }

  private popPicture(picture: string): void {
    if (this.isInCrowd || this.isOneOfMany || !LoaderConfig.hasAsset(picture, SpriteFrame)) return;
    // Close units share the turns, as one hit can add a word for each of them.
    const near = this.neighbours.flatMap(({ pops }) => pops ?? []);
    const said = Math.max(this.wordsSaid, ...near.map(({ wordsSaid }) => wordsSaid));
    this.wordsSaid = said + 1;
    const turn = said % WORD_HEIGHTS.length;
    // Replaces equal words, which a skill with many hits repeats, and words at the same place.
    const isOver = (pop: BattlePopItem) => pop instanceof StatePop && (pop.picture === picture || pop.turn === turn);
    for (const pops of near) pops.effects.filter(isOver).forEach(pops.giveBack);
    const pop = this.pop(StatePop);
    if (!pop) return;
    const { x, y } = this.actor;
    pop.turn = turn;
    pop.pos(x + between(-30, 30), y + (WORD_HEIGHTS[turn] ?? 0)).setValue(picture);
    const from = this.inSight(this.toBack * (SET_BACK[BattlePopType.state] ?? 0), WORD_WIDTH);
    pop.aside.pos(from, 0);
    pop.drift(
      this.inSight(from + this.toBack * WORD_DRIFT.x, WORD_WIDTH) - from,
      WORD_DRIFT.y[turn] ?? 0,
      WORD_DRIFT.ms,
    );
  }

  private popNumber(cls: new () => NumberPop, value: number, element?: string, isOwnBlow = false): void {
    if (this.isInCrowd) return;
    const { addsUpNumbers, hasGiantBoss } = this.room.type;
    if (addsUpNumbers || (hasGiantBoss && !this.isGiant)) {
      if (cls !== ShieldPop && cls !== DodgeReducePop) this.addUp(value, cls === CritDamagePop);
      return;
    }
    const volley = this.effects.find((pop) => pop instanceof CritDamagePop && pop.isForemost === isOwnBlow);
    const pop = this.pop(cls, isOwnBlow);
    if (!pop) return;
    pop.setValue(value, element);
    if (pop instanceof CritDamagePop && volley instanceof CritDamagePop) pop.alignWith(volley);
    if (this.isGiant) this.fling(pop, widthOf(pop.numTF));
    else {
      const { knot } = this;
      for (const unit of knot) unit.pops?.arrange(knot);
    }
  }

  private fling(pop: NumberPop, width: number): void {
    const { own, ownY, ownCritY, others, ms, size, alpha } = FLUNG;
    const isCritical = pop instanceof CritDamagePop;
    const scale = pop.isForemost ? 1 : size;
    pop.aside.pos(0, rowOf(pop)).scaleXY(scale, scale).alpha = pop.isForemost ? 1 : alpha;
    const target = this.inSight(pop.isForemost ? own : others, width * scale);
    if (isCritical) this.keepEntranceInSight(pop);
    // All of them end at the same height, wherever on the body they start.
    const y = isCritical ? ownCritY : ownY;
    pop.drift(target - (pop.x - this.actor.x) / SCALE, pop.isForemost ? y : 0, ms);
  }

  /** True for the single enemy of many fighters. */
  private get isGiant(): boolean {
    return !!this.room.type.hasGiantBoss && !this.actor.isAttacker;
  }

  private addUp(value: number, isCritical: boolean): void {
    const isGain = value > 0;
    const running = this.effects.find((pop) => pop instanceof SumPop && pop.isGain === isGain && pop.isOpen);
    const pop = running instanceof SumPop ? running : this.pop(SumPop);
    if (!pop) return;
    if (pop !== running) {
      pop.begin(isGain);
      pop.aside.pos(0, 0);
      pop.drift(0, OFF_BAR.y, OFF_BAR.ms);
    }
    pop.add(value, isCritical);
    const { size, alpha } = this.isOneOfMany ? QUIET : { size: 1, alpha: 1 };
    pop.aside.scaleXY(size, size).alpha = alpha;
    pop.aside.x = this.inSight(0, widthOf(pop.numTF) * size);
  }

  private get isInCrowd(): boolean {
    const { room, actor } = this;
    return !!room.type.hasGiantBoss && actor.isAttacker && actor !== room.unitMgr.attackPlayer;
  }

  /** True in group battles for units that the HUD doesn't show. They have no words. */
  private get isOneOfMany(): boolean {
    const { attackPlayer, enemyPlayer } = this.room.unitMgr;
    return !!this.room.type.addsUpNumbers && this.actor !== attackPlayer && this.actor !== enemyPlayer;
  }

  /** This unit and those of its side so close to it that their numbers and words would overlap. */
  private get neighbours(): BattleActorBase[] {
    const { actor } = this;
    return this.room.unitMgr.filter(
      (other) => other.isAttacker === actor.isAttacker && Math.abs(other.x - actor.x) <= KNOT.width,
    );
  }

  /** The close units that have damage numbers, from left to right. */
  private get knot(): BattleActorBase[] {
    return this.neighbours
      .filter((unit) => unit.pops?.effects.some(isNumber))
      .sort((one, other) => one.x - other.x || (one.unitId < other.unitId ? -1 : 1));
  }

  /** Gives each of the close units its own column for numbers. */
  private arrange(knot: readonly BattleActorBase[]): void {
    const columns = Math.min(knot.length, KNOT.columns);
    const place = Math.min(knot.indexOf(this.actor), columns - 1);
    const column = place - (columns - 1) / 2;
    const back = this.isAtHand() ? AT_HAND.back : 0;
    for (const pop of this.effects) {
      if (!isNumber(pop)) continue;
      const x = this.toBack * ((SET_BACK[pop.type] ?? 0) + back);
      // Near the screen's edge all columns are moved together.
      const width = columns > 1 ? columns * KNOT.apart : widthOf(pop.numTF);
      const isSmall = columns > 1 && pop.type === BattlePopType.crit;
      const size = isSmall ? KNOT.critSize : 1;
      const y = rowOf(pop) + (isSmall && place % 2 === 1 ? KNOT.critLift : 0);
      pop.aside.pos(this.inSight(x, width) + column * KNOT.apart, y).scaleXY(size, size);
      // In columns only the newest numbers have to be readable. Faded ones stay faded.
      if (columns > 1) pop.aside.alpha = Math.min(pop.aside.alpha, pop.alpha ** 2);
      if (pop instanceof CritDamagePop) this.keepEntranceInSight(pop);
    }
  }

  private get foe(): BattleActorBase | null | undefined {
    const { attackPlayer, enemyPlayer } = this.room.unitMgr;
    return this.actor.isAttacker ? enemyPlayer : attackPlayer;
  }

  /** The direction of the unit's back. Computed each time, as two fighters can change sides. */
  private get toBack(): number {
    const { actor, foe } = this;
    return Math.sign(actor.x - (foe?.x ?? actor.x)) || (actor.isAttacker ? -1 : 1);
  }

  private isAtHand(): boolean {
    const { actor, foe } = this;
    return !!foe && Math.abs(foe.x - actor.x) < AT_HAND.distance;
  }

  private keepEntranceInSight(pop: CritDamagePop): void {
    const x = this.actor.x - this.room.camera.x + pop.aside.x * SCALE;
    pop.shrinkTowards(Math.sign(x), (this.edge - STACK.spread - Math.abs(x)) / (SCALE * pop.aside.scaleX));
  }

  /** Distance from the middle of the screen to its edge, in units of the battlefield. */
  private get edge(): number {
    const { type, camera } = this.room;
    const { sideButtons } = type;
    // The buttons are on the stage, which is narrower than a wide screen.
    const width = sideButtons ? ScreenMetrics.relStageW : GameScreen.visibleWidth;
    return (width / 2 - (sideButtons ?? 0)) / camera.camera.zoom;
  }

  /** The nearest offset at which the screen's edge doesn't cut off a number. Both are in the item's own scale. */
  private inSight(offset: number, width: number): number {
    const { edge } = this;
    const x = this.actor.x - this.room.camera.x;
    if (Math.abs(x) > edge + BODY_RADIUS) return offset;
    const limit = edge - STACK.spread - (width * SCALE) / 2;
    return (Math.max(-limit, Math.min(limit, x + offset * SCALE)) - x) / SCALE;
  }

  /** Adds a new item at the bottom of its stack. */
  private pop<T extends BattlePopItem>(cls: new () => T, isForemost = false): T | undefined {
    const { room } = this;
    const pop = room.active ? this.poolMgr.getPrefab(cls) : undefined;
    if (!pop) return undefined;
    if (pop.node.layer !== room.layer) UIUtil.changeUILayer(pop.node, room.layer);
    pop.scaleXY(SCALE, SCALE).onComplete = this.giveBack;
    pop.aside.alpha = 1;
    room.battleTextLayer.addChild(pop);
    // Keeps critical numbers in front of new ones, as they must stay readable.
    if (pop.type !== BattlePopType.crit) {
      for (const older of this.effects) if (older.type === BattlePopType.crit) room.battleTextLayer.addChildLast(older);
    }
    pop.isForemost = isForemost;
    this.effects.push(pop);
    this.stack(pop);
    return pop;
  }

  private stack(newest: BattlePopItem): void {
    const { actor, effects, isGiant } = this;
    const { height, spread } = isGiant ? GIANT_STACK : STACK;
    const fading = newest.type === BattlePopType.crit ? CRIT_FADING : FADING;
    const bottom = actor.y + height + (newest.type === BattlePopType.additional ? ELEMENT_LIFT : 0);
    for (let i = effects.length - 1, level = 0; i >= 0; i--) {
      const pop = effects[i];
      // Words keep their position.
      if (pop?.type !== newest.type || (pop instanceof StatePop && pop !== newest)) continue;
      if (isGiant && pop.isForemost !== newest.isForemost) continue;
      // With many attackers, older numbers would otherwise move all the time.
      const x = isGiant && pop !== newest ? pop.x : actor.x + between(-spread, spread);
      pop.alpha = fading[level] ?? 0;
      pop.pos(x, bottom + (level++ % STACK_SIZE) * (newest.h + GAP));
    }
  }
}
