import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { hostConsole } from '#framework/core/hostConsole';
import type { GainWay } from '../gainWay/GainWay';
import { QualityTextUtil } from '../quality/QualityTextUtil';
import { QualityUrlUtil } from '../quality/QualityUrlUtil';
import { QualityUtil } from '../quality/QualityUtil';
import type { RewardRecord } from './RewardRecord';

/** Toast colour of a name whose quality has none. */
const PLAIN_COLOR = '#F7F7F7';
const POP_ICON_SIZE = 27;

/**
 * Answers everything the client asks about one reward or cost: its looks, how many the player owns, what a
 * tap does, where it is written. Parsers are pooled: who takes one from `RewardModel` gives it back.
 */
export abstract class BaseRewardParser {
  /** True only while a record of the server is written into its model. */
  isServer = false;
  reward: RewardRecord | null = null;
  cost: RewardRecord | null = null;

  get code(): number {
    return (this.reward ?? this.cost)?.code ?? -1;
  }

  get type(): string {
    return (this.reward ?? this.cost)?.type ?? '';
  }

  get amount(): number {
    return (this.reward ?? this.cost)?.amount ?? 0;
  }

  get isMail(): boolean {
    return this.reward?.mail === true;
  }

  get quality(): number {
    return this.getQuality();
  }

  get color(): string {
    return QualityTextUtil.getQuailtyColor(this.quality);
  }

  get isShowQualityBg(): boolean {
    return true;
  }

  /** The type's own component shows the thing on a cell, in place of the icon. */
  get drawsItself(): boolean {
    return false;
  }

  /** How far a cell shrinks the icon: some types have large pictures. */
  get iconScale(): number {
    return 1;
  }

  get isHistoryObtain(): boolean {
    return false;
  }

  /** The config row behind the thing. */
  abstract get lo(): object | undefined;
  abstract getName(): string;
  /** How many the player owns now. */
  abstract getTotalNum(): number;
  abstract getDescription(): string;
  /** Name of the icon picture that suits the size. */
  abstract getShowImg(width?: number, height?: number): string;
  abstract getQuality(): number;

  /** The ways to obtain the thing, as the tips list them. */
  getWays(): readonly GainWay[] | undefined {
    return undefined;
  }

  /** Opens the feature that yields the thing. */
  openFun(): void {}

  /** What a tap on a cell that shows the thing does. */
  clickHandler(_node: Node, ..._extra: unknown[]): void {}

  /** What the client offers when the player has too few. */
  notEnoughHandler(): void {}

  /**
   * Celebrates a thing that was won, if it is worth that; `onDone` runs when it is over, or at once. The player may
   * have cut short the list in which it would have come.
   */
  celebrate(onDone: () => void, _isCutShort = false): void {
    onDone();
  }

  /** Hands the held record to the model that keeps things of this type. */
  protected abstract writeIn(): void;

  write(): void {
    if (this.isServer) this.writeIn();
    else hostConsole.error('非服务端奖励不要入包');
  }

  checkCost(times = 1): boolean {
    return this.getTotalNum() >= this.amount * times;
  }

  /** Skeleton of the glow on a reward cell, empty for none. */
  getEffUrl(): string | undefined {
    return this.lo ? QualityUrlUtil.BASE_CELL_QUALITY_URL(this.getQuality()) : undefined;
  }

  getQualityKIcon(): string {
    return QualityUtil.getQualityUrl(this.getQuality());
  }

  /** A mark or drawing of its own that the type puts on a cell. It may come later than the cell's next data. */
  getCustomRewardComponent(_parent: Node): Component | undefined | Promise<Component | undefined> {
    return undefined;
  }

  /** Attributes that the tips list. */
  getAttrs(): readonly unknown[] | undefined {
    return undefined;
  }

  /** One toast line; only the first of each placeholder counts. */
  getDescByTemplate(template: string): string {
    const hasAmount = this.amount > 1;
    const sign = this.reward ? '+' : this.cost ? '-' : '';
    // Replaced by functions: a "$" in a name is no pattern.
    return template
      .replace('{name}', () => this.getName())
      .replace('{color}', () => this.color || PLAIN_COLOR)
      .replace('{sign}', () => (hasAmount ? sign : ''))
      .replace('{amount}', () => (hasAmount ? String(this.amount) : ''))
      .replace('{img}', () => {
        const icon = this.getShowImg(POP_ICON_SIZE, POP_ICON_SIZE);
        return `<img src='${icon}' width=${POP_ICON_SIZE};height=${POP_ICON_SIZE} />`;
      });
  }

  /** The parser went back to the pool: a holder must forget it. */
  isRecover(): boolean {
    return !this.reward && !this.cost;
  }

  disposeObj(): void {
    this.isServer = false;
    this.reward = null;
    this.cost = null;
  }
}
