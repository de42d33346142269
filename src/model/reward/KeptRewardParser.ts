import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { UIUtil } from '#ui/UIUtil';
import type { GainWay } from '../gainWay/GainWay';
import type { GainWayJumper } from '../gainWay/GainWayJumper';
import { lateModel } from '../lateModel';
import { BaseRewardParser } from './BaseRewardParser';
import { RewardHooks } from './RewardHooks';
import type { RewardRecord } from './RewardRecord';

/** What the model that keeps things of a type does with the server's records. */
export interface RewardKeeper {
  writeReward(record: RewardRecord): void;
  writeCost(record: RewardRecord): void;
}

/** Columns that most display rows have. */
export interface DisplayRow {
  readonly name?: string;
  readonly desc?: string;
  readonly url?: string;
  readonly quality?: number;
  readonly gainType?: readonly GainWay[] | undefined;
  readonly openFun?: GainWayJumper | undefined;
}

/**
 * The usual parser: a config row tells what the thing looks like, and a model, known by its name, keeps it.
 * A tap shows the tips; a lack shows where to get more.
 */
export abstract class KeptRewardParser<Row extends object = DisplayRow> extends BaseRewardParser {
  /** Name of the model that keeps things of this type. */
  protected abstract readonly keeper: string;

  abstract override get lo(): Row | undefined;

  protected get row(): (Row & DisplayRow) | undefined {
    return this.lo as (Row & DisplayRow) | undefined;
  }

  override getName(): string {
    return this.row?.name ?? '';
  }

  override getDescription(): string {
    return this.row?.desc ?? '';
  }

  override getQuality(): number {
    return this.row?.quality ?? 0;
  }

  override getShowImg(width = 0, height = 0): string {
    return this.icon(this.row?.url, width, height);
  }

  override getWays(): readonly GainWay[] | undefined {
    return this.row?.gainType;
  }

  override openFun(): void {
    this.row?.openFun?.exe();
  }

  override clickHandler(node: Node, ...extra: unknown[]): void {
    RewardHooks.showTips?.(node, this, ...extra);
  }

  override notEnoughHandler(): void {
    RewardHooks.showGainWays?.(this);
  }

  protected icon(name: string | undefined, width: number, height: number): string {
    return name ? UIUtil.getIconUrl(name, width, height) : '';
  }

  protected get model(): Partial<RewardKeeper> | undefined {
    return lateModel<RewardKeeper>(this.keeper);
  }

  protected override writeIn(): void {
    const { model } = this;
    if (!model) {
      App.log.warn(`No model ${this.keeper} keeps ${this.type} ${this.code}`);
      return;
    }
    if (this.reward) model.writeReward?.(this.reward);
    else if (this.cost) model.writeCost?.(this.cost);
  }
}
