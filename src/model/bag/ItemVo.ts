import type { Node } from '#engine/scene/Node';
import type { TableRow } from '#tables/core/TableRow';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { lateModel } from '../lateModel';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { RewardModel } from '../reward/RewardModel';
import { RewardType } from '../reward/RewardType';
import { compositionFrom } from './compositions';
import { ItemUseType } from './ItemType';
import type { ItemRecord } from './records';
import { ItemBoxChoiceWin } from './view/ItemBoxChoiceWin';
import { ItemBoxOpenWin } from './view/ItemBoxOpenWin';
import { ItemComposeWin } from './view/ItemComposeWin';
import { ItemUseWin } from './view/ItemUseWin';

type ItemRow = TableRow<typeof ItemConfigLO>;
type BoxRow = TableRow<typeof BoxRewardConfigLO>;

/** How an item opens: 1 not at all, 2 by chance, 3 by choice, 4 as idle reward. */
const BOX_TYPES: Readonly<Record<string, number>> = {
  [ItemUseType.BOX.name]: 2,
  [ItemUseType.CHOOSE_BOX.name]: 3,
  [ItemUseType.HANG.name]: 4,
  [ItemUseType.HANG_EXP.name]: 4,
  [ItemUseType.HANG_ITEM.name]: 4,
  [ItemUseType.HANG_COIN.name]: 4,
};

/** One stack of items in the bag. */
export class ItemVo {
  lo!: ItemRow;
  private record!: ItemRecord;
  private boxRows: readonly BoxRow[] | undefined;
  private _parser: BaseRewardParser | undefined;

  get vo(): ItemRecord {
    return this.record;
  }

  set vo(record: ItemRecord) {
    this.record = record;
    this._parser = undefined;
    if (this.lo?.id === record.baseId) return;
    this.lo = ItemConfigLO.get(record.baseId) as ItemRow;
    this.boxRows = undefined;
  }

  get id(): number {
    return this.record.id;
  }

  get baseId(): number {
    return this.record.baseId;
  }

  get amount(): number {
    return this.record.amount;
  }

  get type(): string {
    return this.lo.itemType;
  }

  get name(): string {
    return this.lo.name;
  }

  get sort(): number {
    return this.lo.sort;
  }

  get sellPiece() {
    return this.lo.sellPrice;
  }

  getDescription(): string {
    return this.lo.desc;
  }

  get checkBoxType(): number {
    return BOX_TYPES[this.lo.useType] ?? 1;
  }

  get isBox(): boolean {
    return this.checkBoxType !== 1;
  }

  /** Whether the item is a chest from which several things can be chosen at once. */
  get isMultipleBox(): boolean {
    return this.checkBoxType > 1 && this.lo.maxSelectNum > 1;
  }

  /** The composition that consumes this item. */
  get composeLO() {
    return compositionFrom(this.baseId);
  }

  get boxRewardLos(): readonly BoxRow[] {
    this.boxRows ??= BoxRewardConfigLO.getMulti(['itemContent'], [this.lo.useContent]);
    return this.boxRows;
  }

  get parser(): BaseRewardParser | undefined {
    this._parser ??= this.getRwPaser(this.baseId, this.amount);
    return this._parser;
  }

  getRwPaser(baseId: number, amount: number): BaseRewardParser | undefined {
    return RewardModel.ins.getClientParser({ type: RewardType.ITEM.name, code: baseId, amount }, false);
  }

  /** Does what a tap on the item in the bag is for. */
  openUseWin(target: Node, ...args: unknown[]): void {
    if (this.amount <= 0 || this.isMultipleBox) return;
    const { composeLO, checkBoxType } = this;
    if (composeLO) ItemComposeWin.openUI(composeLO.id);
    else if (checkBoxType === 2) ItemBoxOpenWin.openUI(this);
    else if (checkBoxType === 3) ItemBoxChoiceWin.openUI(this);
    else if (checkBoxType === 4) ItemUseWin.openUI(this.parser, (amount) => this.drawIdleReward(amount));
    else this.parser?.clickHandler(target, ...args);
  }

  private drawIdleReward(amount: number): void {
    lateModel('HangNetCmd')?.drawItemIdleReward(this.id, amount);
    ItemUseWin.closeUI();
  }
}
