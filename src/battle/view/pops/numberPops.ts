import { component } from '#engine/scene/ClassRegistry';
import type { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { FontMgr } from '#ui/text/FontMgr';
import { BattleMath } from '../base/BattleMath';
import type { BattlePopItem } from './BattlePopItem';
import { BattlePopType } from './popKinds';
import { BlowPopH, CRIT_START, CritPopH, RisePopH, SumPopH } from './pops.h';

export interface NumberPop extends BattlePopItem {
  readonly numTF: Label;
  setValue(value: number, element?: string): void;
}

type Ink = readonly [size: number, color: string, edge: string];

const DAMAGE: Ink = [46, '#fff8e6', '#4a2116'];
const CRITICAL: Ink = [72, '#ffdc4a', '#5c120c'];
const HEAL: Ink = [40, '#a8f59a', '#17452a'];
const SHIELD: Ink = [36, '#ffe9a8', '#4a3008'];
const AVOIDED: Ink = [40, '#d5dde6', '#39434f'];
const FROST: Ink = [32, '#b6ecff', '#17446e'];
const ELEMENTS: Readonly<Record<string, Ink>> = {
  HUO: [32, '#ffa24a', '#661a08'],
  BING: FROST,
  XUAN: [32, '#e2b8ff', '#3d1a66'],
  DU: [32, '#c8f04e', '#2a440e'],
};
/** Width of a digit with its outline, as a share of the font size. Letters that stand for other signs are as wide. */
const DIGIT_WIDTH = 0.45;
/** Width of a sign's outline, as a share of the font size. */
const EDGE = 0.08;

export const between = (low: number, high: number): number => low + (high - low) * hostSources.random();

/** Computes the width before the label has its layout. */
export function widthOf({ text, fontSize }: Label): number {
  const letters = text.replace(/[^a-z]/g, '').length;
  return fontSize * (letters + (text.length - letters) * DIGIT_WIDTH);
}

function write(label: Label, sign: string, value: number, ink: Ink, size = ink[0]): void {
  const [, color, edge] = ink;
  label.font = FontMgr.ins?.numberAsset ?? null;
  label.fontSize = size;
  label.fontColor = color;
  label.stroke = Math.round(size * EDGE);
  label.strokeColor = edge;
  label.text = sign + BattleMath.popnumber(Math.abs(value));
}

/** The damage of a plain hit. */
@component('DamagePop')
export class DamagePop extends BlowPopH {
  override readonly type = BattlePopType.normal;

  setValue(value: number): void {
    write(this.numTF, '-', value, DAMAGE);
    this.play();
  }
}

/** The damage of a critical hit. */
@component('CritDamagePop')
export class CritDamagePop extends CritPopH {
  override readonly type = BattlePopType.crit;

  setValue(value: number): void {
    write(this.numTF, 'b-', value, CRITICAL);
    this.numberBox.y = Math.floor(between(-30, 60));
    this.play();
  }

  /** Starts large, and shrinks towards the screen's edge if this would cut it off. `room`: from its middle to there. */
  shrinkTowards(side: number, room: number): void {
    const half = widthOf(this.numTF) / 2;
    const pivot = side * Math.max(0, Math.min(half, (half * CRIT_START - room) / (CRIT_START - 1)));
    this.aside.x += pivot * this.aside.scaleX;
    this.numberBox.x = -pivot;
  }

  /** Raises it as much as the other one, so that hits in quick succession don't cover each other. */
  alignWith({ numberBox }: CritDamagePop): void {
    this.numberBox.y = numberBox.y;
  }
}

/** The amount of healing. */
@component('HealPop')
export class HealPop extends RisePopH {
  override readonly type = BattlePopType.addHp;

  setValue(value: number): void {
    write(this.numTF, '+', value, HEAL);
    this.numTF.y = Math.floor(between(-20, 19));
    this.play();
  }
}

/** The change of a shield. */
@component('ShieldPop')
export class ShieldPop extends BlowPopH {
  override readonly type = BattlePopType.shield;

  setValue(value: number): void {
    write(this.numTF, value < 0 ? '-' : '', value, SHIELD);
    this.play();
  }
}

/** The damage of one element, in its colour. */
@component('ElementDamagePop')
export class ElementDamagePop extends BlowPopH {
  override readonly type = BattlePopType.additional;

  setValue(value: number, element = ''): void {
    write(this.numTF, '-', value, ELEMENTS[element] ?? FROST);
    this.play();
  }
}

/** The damage prevented by a dodge. */
@component('DodgeReducePop')
export class DodgeReducePop extends RisePopH {
  override readonly type = BattlePopType.normal;

  setValue(value: number): void {
    write(this.numTF, '', value, AVOIDED);
    this.play();
  }
}

/** How long hits are added up. */
const SUM_MS = 1500;
/** Font sizes of sums. They are larger than those of single hits, as a sum is shown alone. */
const SUM_SIZES = { gain: 46, loss: 62, critical: 80 };

/** The sum of several hits on a unit, or of its healing meanwhile. */
@component('SumPop')
export class SumPop extends SumPopH {
  override readonly type = BattlePopType.normal;
  isGain = false;
  private total = 0;
  private isCritical = false;
  private startedAt = 0;

  /** False after a while, and then the next hit starts a new sum. */
  get isOpen(): boolean {
    return App.timer.currTimer - this.startedAt < SUM_MS;
  }

  begin(isGain: boolean): void {
    this.isGain = isGain;
    this.total = 0;
    this.isCritical = false;
    this.startedAt = App.timer.currTimer;
  }

  add(value: number, isCritical: boolean): void {
    this.total += value;
    this.isCritical ||= isCritical;
    const { gain, loss, critical } = SUM_SIZES;
    if (this.isGain) write(this.numTF, '+', this.total, HEAL, gain);
    else if (this.isCritical) write(this.numTF, '-', this.total, CRITICAL, critical);
    else write(this.numTF, '-', this.total, DAMAGE, loss);
    this.play();
  }
}
