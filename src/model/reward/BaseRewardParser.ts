import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { hostConsole } from '#framework/core/hostConsole';
import type { GainWay } from '../gainWay/GainWay';
import { QualityTextUtil } from '../quality/QualityTextUtil';
import { QualityUrlUtil } from '../quality/QualityUrlUtil';
import { QualityUtil } from '../quality/QualityUtil';
import type { RewardRecord } from './RewardRecord';

/** Toast colour for names whose quality has no colour. */
const PLAIN_COLOR = '#F7F7F7';
const POP_ICON_SIZE = 27;

/**
 * Answers everything about one reward or cost: its looks, how many the player owns, what a tap does, and which model
 * keeps it. Parsers are pooled: code that takes one from `RewardModel` has to give it back.
 */
export abstract class BaseRewardParser {
  /** True only while a record from the server is written into its model. */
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

  /** Whether the type's own component replaces the icon on a cell. */
  get drawsItself(): boolean {
    return false;
  }

  /** The scale of the icon on a cell, as some types have large pictures. */
  get iconScale(): number {
    return 1;
  }

  get isHistoryObtain(): boolean {
    return false;
  }

  /** The config row of the thing. */
  abstract get lo(): object | undefined;
  abstract getName(): string;
  /** How many the player owns now. */
  abstract getTotalNum(): number;
  abstract getDescription(): string;
  /** Name of the icon picture that suits the size. */
  abstract getShowImg(width?: number, height?: number): string;
  abstract getQuality(): number;

  /** The ways to get the thing, as tips list them. */
  getWays(): readonly GainWay[] | undefined {
    return undefined;
  }

  /** Opens the feature where the thing can be got. */
  openFun(): void {}

  /** Does what a tap on a cell with the thing is for. */
  clickHandler(_node: Node, ..._extra: unknown[]): void {}

  /** Offers the player help when they have too few. */
  notEnoughHandler(): void {}

  /**
   * Celebrates a thing that was won, if it is great enough. `onDone` runs after that, or at once. `_isCutShort` is true
   * when the player has skipped the list in which the thing would have appeared.
   */
  celebrate(onDone: () => void, _isCutShort = false): void {
    onDone();
  }

  /** Writes the record into the model that keeps things of this type. */
  protected abstract writeIn(): void;

  write(): void {
    if (this.isServer) this.writeIn();
    else hostConsole.error('非服务端奖励不要入包');
  }

  checkCost(times = 1): boolean {
    return this.getTotalNum() >= this.amount * times;
  }

  /** The skeleton of the glow on a reward cell; empty for none. */
  getEffUrl(): string | undefined {
    return this.lo ? QualityUrlUtil.BASE_CELL_QUALITY_URL(this.getQuality()) : undefined;
  }

  getQualityKIcon(): string {
    return QualityUtil.getQualityUrl(this.getQuality());
  }

  /** A mark or drawing that the type adds to a cell. It may load so late that the cell shows another thing by then. */
  getCustomRewardComponent(_parent: Node): Component | undefined | Promise<Component | undefined> {
    return undefined;
  }

  /** Attributes for the tips to list. */
  getAttrs(): readonly unknown[] | undefined {
    return undefined;
  }

  /** Fills in a toast template. Of each placeholder only the first is replaced. */
  getDescByTemplate(template: string): string {
    const hasAmount = this.amount > 1;
    const sign = this.reward ? '+' : this.cost ? '-' : '';
    // Replaced by functions, as a "$" in a name would count as a pattern.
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

  /** Whether the parser went back to the pool. It must not be used any more. */
  isRecover(): boolean {
    return !this.reward && !this.cost;
  }

  disposeObj(): void {
    this.isServer = false;
    this.reward = null;
    this.cost = null;
  }
}
