import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LayerType } from '#ui/layers/LayerType';
import { layerOf } from '#ui/layers/layerAbove';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { UIUtil } from '#ui/UIUtil';
import type { GainWay } from '../gainWay/GainWay';
import type { GainWayJumper } from '../gainWay/GainWayJumper';
import { GainWayWin } from '../gainWay/view/GainWayWin';
import { lateView } from '../openView';
import { BaseRewardParser } from './BaseRewardParser';
import type { RewardRecord } from './RewardRecord';

/** What a model does with the server's records of the things that it keeps. */
export interface RewardKeeper {
  writeReward(record: RewardRecord): void;
  writeCost(record: RewardRecord): void;
}

/** Columns that most tables of things have. */
export interface DisplayRow {
  readonly name?: string;
  readonly desc?: string;
  readonly url?: string;
  readonly quality?: number;
  readonly gainType?: readonly GainWay[] | undefined;
  readonly openFun?: GainWayJumper | undefined;
}

/**
 * The usual parser: a config row describes the thing, and a model keeps it. A tap shows the tips, and if the player has
 * too few, they are shown where to get more.
 */
export abstract class KeptRewardParser<Row extends object = DisplayRow> extends BaseRewardParser {
  /** The model that keeps things of this type. Undefined while its feature isn't loaded. */
  protected abstract get keeper(): RewardKeeper | undefined;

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

  /** Opens the place that the row names. Without one it lists the ways to get the thing. */
  override openFun(): void {
    const jumper = this.row?.openFun;
    if (jumper?.data) jumper.exe();
    else this.notEnoughHandler();
  }

  /** Over high layers the tips show no ways to get more of the thing, as the layer would hide where they lead. */
  override clickHandler(node: Node, showsWays: unknown = layerOf(node) <= LayerType.UI): void {
    const tips = lateView('RewardView');
    if (tips) void TipsMgr.show(node, tips, this, !!showsWays);
  }

  override notEnoughHandler(): void {
    GainWayWin.openUI(this);
  }

  protected icon(name: string | undefined, width: number, height: number): string {
    return name ? UIUtil.getIconUrl(name, width, height) : '';
  }

  protected override writeIn(): void {
    const { keeper } = this;
    if (!keeper) App.log.warn(`Nothing keeps ${this.type} ${this.code} yet`);
    else if (this.reward) keeper.writeReward(this.reward);
    else if (this.cost) keeper.writeCost(this.cost);
  }
}
