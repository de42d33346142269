import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { GameScreen } from '#engine/camera/GameScreen';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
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
 */
const SET_BACK: Readonly<Partial<Record<BattlePopType, number>>> = {
  [BattlePopType.state]: 96,
  [BattlePopType.addHp]: 130,
  [BattlePopType.shield]: 130,
  [BattlePopType.additional]: 130,
};

/** Two who fight hand to hand tell their numbers apart: each so far more at its own back. */
const AT_HAND = { distance: 240, back: 60 };

/** Units of a side that are hit so near to each other spread their numbers. */
const KNOT = { width: 140, apart: 110 };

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
 * others for the edge behind the giant.
 */
const FLUNG = { own: -400, ownY: -90, others: 400, ms: 300, size: 0.56, alpha: 0.8 };

const SCALE = 0.8;
const GAP = 16;
/** After as many, a stack begins at its bottom again. */
const STACK_SIZE = 9;
const STACK = { height: 230, spread: 20 };
const GIANT_STACK = { height: 330, spread: 86 };

/** Words of a unit take turns at these heights. */
const WORD_HEIGHTS = [170, 205, 135];
/** Of a word with two signs; its picture may still be loading. */
const WORD_WIDTH = 100;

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
    // A blow with many hits says the same again and again.
    const turn = this.wordsSaid++ % WORD_HEIGHTS.length;
    // Nor are there two in one place.
    const isOver = (pop: BattlePopItem) =>
      pop instanceof StatePop && (pop.stateImg.skin === picture || pop.turn === turn);
    this.effects.filter(isOver).forEach(this.giveBack);
    const pop = this.pop(StatePop);
    if (!pop) return;
    const { x, y } = this.actor;
    pop.turn = turn;
    pop.pos(x + between(-30, 30), y + (WORD_HEIGHTS[turn] ?? 0)).setValue(picture);
    this.setAside(pop, WORD_WIDTH);
    const { x: from } = pop.aside;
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
    const width = widthOf(pop.numTF);
    this.setAside(pop, width);
    if (this.isGiant) this.fling(pop, width);
    else if (pop instanceof CritDamagePop) this.keepEntranceInSight(pop);
  }

  private fling(pop: NumberPop, width: number): void {
    const { own, ownY, others, ms, size, alpha } = FLUNG;
    const scale = pop.isForemost ? 1 : size;
    pop.aside.pos(0, 0).scaleXY(scale, scale).alpha = pop.isForemost ? 1 : alpha;
    const target = this.inSight(pop.isForemost ? own : others, width * scale);
    if (pop instanceof CritDamagePop) this.keepEntranceInSight(pop);
    // Wherever on the body it began, it ends in line with the others.
    pop.drift(target - (pop.x - this.actor.x) / SCALE, pop.isForemost ? ownY : 0, ms);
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

  private setAside(pop: BattlePopItem, width: number): void {
    const { toBack } = this;
    const isNumber = pop.type !== BattlePopType.state;
    let x = toBack * (SET_BACK[pop.type] ?? 0);
    if (isNumber) x += (this.isAtHand() ? toBack * AT_HAND.back : 0) + this.placeInKnot() * KNOT.apart;
    pop.aside.pos(this.inSight(x, width), 0).scaleXY(1, 1).alpha = 1;
  }

  private get toBack(): number {
    return this.actor.isAttacker ? -1 : 1;
  }

  private isAtHand(): boolean {
    const { attackPlayer, enemyPlayer } = this.room.unitMgr;
    const foe = this.actor.isAttacker ? enemyPlayer : attackPlayer;
    return !!foe && Math.abs(foe.x - this.actor.x) < AT_HAND.distance;
  }

  /** -1 on the left of the neighbours whose numbers are up, 1 on their right, and 0 between or without them. */
  private placeInKnot(): number {
    const { actor } = this;
    let place = 0;
    this.room.unitMgr.forEach((other) => {
      if (other === actor || other.isAttacker !== actor.isAttacker || !other.pops?.effects.length) return;
      const distance = actor.x - other.x;
      if (Math.abs(distance) > KNOT.width) return;
      // Who fights the same enemy often stands in the same place.
      place += Math.sign(distance) || (actor.unitId < other.unitId ? -1 : 1);
    });
    return Math.sign(place);
  }

  private keepEntranceInSight(pop: CritDamagePop): void {
    const x = this.actor.x - this.room.camera.x + pop.aside.x * SCALE;
    pop.shrinkTowards(Math.sign(x), (this.edge - STACK.spread - Math.abs(x)) / (SCALE * pop.aside.scaleX));
  }

  /** From the middle of the screen, in the units of the battlefield. */
  private get edge(): number {
    return GameScreen.visibleWidth / 2 / this.room.camera.camera.zoom;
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
    for (let i = effects.length - 1, level = 0; i >= 0; i--) {
      const pop = effects[i];
      // Words keep the place that they were given.
      if (pop?.type !== newest.type || (pop instanceof StatePop && pop !== newest)) continue;
      if (isGiant && pop.isForemost !== newest.isForemost) continue;
      // With a blow from everybody they would never come to rest.
      const x = isGiant && pop !== newest ? pop.x : actor.x + between(-spread, spread);
      pop.pos(x, actor.y + height + (level++ % STACK_SIZE) * (newest.h + GAP));
    }
  }
}
