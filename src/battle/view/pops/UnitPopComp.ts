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

/** What a room's pool must know before the first blow. */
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
 * How far at the unit's back these show: each kind has a stack of its own, and they would cover the wounds or the face.
 * A shield takes the blow before the unit.
 */
const SET_BACK: Readonly<Partial<Record<BattlePopType, number>>> = {
  [BattlePopType.state]: 96,
  [BattlePopType.addHp]: 130,
  [BattlePopType.shield]: -105,
};

/** The numbers of elements stand between the rows of the wounds. */
const ELEMENT_LIFT = 50;
const ELEMENT_ROW = -30;
const rowOf = (pop: BattlePopItem): number => (pop.type === BattlePopType.additional ? ELEMENT_ROW : 0);

/** Two who fight hand to hand tell their numbers apart: each so far more at its own back. */
const AT_HAND = { distance: 240, back: 60 };

/**
 * Units of a side that are hit so near to each other spread their numbers. Their critical ones are smaller, and every
 * other column has them between the rows of its neighbours.
 */
const KNOT = { width: 140, columns: 3, apart: 145, critSize: 0.62, critLift: 48 };

/** A unit so far beyond the screen's edge is not seen, and neither are its numbers. */
const BODY_RADIUS = 60;

/** A word leaves the place to the next one; each third goes up, and each third down. */
const WORD_DRIFT = { x: 60, y: [0, 20, -20], ms: 700 };

/** A sum stays for long: it makes room for the bar over the head. */
const OFF_BAR = { y: 34, ms: 160 };

/** Among many, the numbers of those whom the HUD doesn't show. */
const QUIET = { size: 0.66, alpha: 0.85 };

/**
 * Numbers leave the giant's body: those of the player's own blows for the sky above his head, large, and those of all
 * others for the edge behind the giant. Critical ones begin higher up, and have to keep clear of what stands there.
 */
const FLUNG = { own: -400, ownY: -90, ownCritY: -145, others: 400, ms: 300, size: 0.72, alpha: 0.8 };

const SCALE = 0.8;
const GAP = 16;
/** From the newest number of a stack on. In a volley the last three are read, and the others tell how many there were. */
const FADING = [1, 0.9, 0.7, 0.2];
/** Critical ones are large, and would soon stand as high as the HUD. */
const CRIT_FADING = [1, 0.6, 0.2];
/** After as many, a stack begins at its bottom again. */
const STACK_SIZE = 9;
const STACK = { height: 230, spread: 20 };
const GIANT_STACK = { height: 330, spread: 86 };

/** Words take turns at these heights. */
const WORD_HEIGHTS = [170, 205, 135];
/** Of a word with two signs; its picture may still be loading. */
const WORD_WIDTH = 100;

const isNumber = (pop: BattlePopItem): pop is NumberPop => pop.type !== BattlePopType.state;

/** The numbers and words that rise from a unit. A room out of sight shows none. */
export class UnitPopComp extends ActorComponent<BattleActorBase> {
  /** From the oldest on. */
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
  }

  private popPicture(picture: string): void {
    if (this.isInCrowd || this.isOneOfMany || !LoaderConfig.hasAsset(picture, SpriteFrame)) return;
    // The units of a knot take turns: one blow may have a word for each of them.
    const near = this.neighbours.flatMap(({ pops }) => pops ?? []);
    const said = Math.max(this.wordsSaid, ...near.map(({ wordsSaid }) => wordsSaid));
    this.wordsSaid = said + 1;
    const turn = said % WORD_HEIGHTS.length;
    // A blow with many hits says the same again and again. Nor are there two words in one place.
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
    // Wherever on the body it began, it ends in line with the others.
    const y = isCritical ? ownCritY : ownY;
    pop.drift(target - (pop.x - this.actor.x) / SCALE, pop.isForemost ? y : 0, ms);
  }

  /** The one whom a crowd fights. */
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

  /** Among many only the two whom the HUD shows have words. */
  private get isOneOfMany(): boolean {
    const { attackPlayer, enemyPlayer } = this.room.unitMgr;
    return !!this.room.type.addsUpNumbers && this.actor !== attackPlayer && this.actor !== enemyPlayer;
  }

  /** This unit, and those of its side who stand so near that their numbers and words would meet. */
  private get neighbours(): BattleActorBase[] {
    const { actor } = this;
    return this.room.unitMgr.filter(
      (other) => other.isAttacker === actor.isAttacker && Math.abs(other.x - actor.x) <= KNOT.width,
    );
  }

  /** The units here whose wounds are being told, from the left. */
  private get knot(): BattleActorBase[] {
    return this.neighbours
      .filter((unit) => unit.pops?.effects.some(isNumber))
      .sort((one, other) => one.x - other.x || (one.unitId < other.unitId ? -1 : 1));
  }

  /** Each unit of a knot has a column for its numbers. */
  private arrange(knot: readonly BattleActorBase[]): void {
    const columns = Math.min(knot.length, KNOT.columns);
    const place = Math.min(knot.indexOf(this.actor), columns - 1);
    const column = place - (columns - 1) / 2;
    const back = this.isAtHand() ? AT_HAND.back : 0;
    for (const pop of this.effects) {
      if (!isNumber(pop)) continue;
      const x = this.toBack * ((SET_BACK[pop.type] ?? 0) + back);
      // All columns keep together where the screen's edge is near.
      const width = columns > 1 ? columns * KNOT.apart : widthOf(pop.numTF);
      const isSmall = columns > 1 && pop.type === BattlePopType.crit;
      const size = isSmall ? KNOT.critSize : 1;
      const y = rowOf(pop) + (isSmall && place % 2 === 1 ? KNOT.critLift : 0);
      pop.aside.pos(this.inSight(x, width) + column * KNOT.apart, y).scaleXY(size, size);
      // Side by side only the newest are read. What has faded doesn't come back.
      if (columns > 1) pop.aside.alpha = Math.min(pop.aside.alpha, pop.alpha ** 2);
      if (pop instanceof CritDamagePop) this.keepEntranceInSight(pop);
    }
  }

  private get foe(): BattleActorBase | null | undefined {
    const { attackPlayer, enemyPlayer } = this.room.unitMgr;
    return this.actor.isAttacker ? enemyPlayer : attackPlayer;
  }

  /** Two who fight may have changed sides. */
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

  /** From the middle of the screen, in the units of the battlefield. */
  private get edge(): number {
    const { type, camera } = this.room;
    const { sideButtons } = type;
    // A wide screen shows more than the stage, on which the buttons stand.
    const width = sideButtons ? ScreenMetrics.relStageW : GameScreen.visibleWidth;
    return (width / 2 - (sideButtons ?? 0)) / camera.camera.zoom;
  }

  /** The nearest offset from the unit at which the screen's edge doesn't cut a number; both in the pop's own scale. */
  private inSight(offset: number, width: number): number {
    const { edge } = this;
    const x = this.actor.x - this.room.camera.x;
    if (Math.abs(x) > edge + BODY_RADIUS) return offset;
    const limit = edge - STACK.spread - (width * SCALE) / 2;
    return (Math.max(-limit, Math.min(limit, x + offset * SCALE)) - x) / SCALE;
  }

  /** A new pop at the bottom of its stack. */
  private pop<T extends BattlePopItem>(cls: new () => T, isForemost = false): T | undefined {
    const { room } = this;
    const pop = room.active ? this.poolMgr.getPrefab(cls) : undefined;
    if (!pop) return undefined;
    if (pop.node.layer !== room.layer) UIUtil.changeUILayer(pop.node, room.layer);
    pop.scaleXY(SCALE, SCALE).onComplete = this.giveBack;
    pop.aside.alpha = 1;
    room.battleTextLayer.addChild(pop);
    // A critical hit is the one number that must be read.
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
      // Words keep the place that they were given.
      if (pop?.type !== newest.type || (pop instanceof StatePop && pop !== newest)) continue;
      if (isGiant && pop.isForemost !== newest.isForemost) continue;
      // With a blow from everybody they would never come to rest.
      const x = isGiant && pop !== newest ? pop.x : actor.x + between(-spread, spread);
      pop.alpha = fading[level] ?? 0;
      pop.pos(x, bottom + (level++ % STACK_SIZE) * (newest.h + GAP));
    }
  }
}
