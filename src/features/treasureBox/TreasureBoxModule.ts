import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { UiId } from '#framework/UiId';
import { keepRedPoints } from '#model/keepRedPoints';
import type { RewardKeeper } from '#model/reward/KeptRewardParser';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { TreasureBoxModuleIdx } from '#net/protocol/TreasureBoxModuleIdx';
import { TreasureBoxConfigLO } from '#tables/treasureBox/TreasureBoxConfigLO';
import type { ExchangedBox, OpenedBoxes, TreasureBoxInfo } from './records';
import { type ShowRewards, TreasureBoxMsg } from './TreasureBoxMsg';
import { TreasureBoxVoData } from './TreasureBoxVoData';

declare module '#framework/modules/Modules' {
  interface Modules {
    TreasureBoxModule: TreasureBoxModule;
  }
}

/** The treasure boxes that the player has won and not opened yet, and the score that opened ones have brought. */
@MVCRegister('TreasureBoxModule')
export class TreasureBoxModule extends BaseModule implements RewardKeeper {
  declare static readonly ins: TreasureBoxModule;
  static override readonly moduleId = TreasureBoxModuleIdx.MODULE;

  /** The kinds, in the order of their table. */
  private boxMap = new Map<number, TreasureBoxVoData>();
  private info: TreasureBoxInfo | undefined;

  override onInit(info?: TreasureBoxInfo): void {
    this.info = info;
    this.boxMap = new Map(TreasureBoxConfigLO.getAll().map((row) => [row.id, new TreasureBoxVoData(row)]));
    this.updateModel(TreasureBoxMsg.AMOUNT_CHANGE);
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.TREASURE_BOX, [this], {
      [UiId.TREASURE_BOX]: () => this.canExchange || this.getBoxs().some(({ amount }) => amount > 0),
    });
  }

  getBox(id: number): TreasureBoxVoData | undefined {
    return this.boxMap.get(id);
  }

  getBoxs(): TreasureBoxVoData[] {
    return [...this.boxMap.values()];
  }

  getBoxAmount(id: number): number {
    return this.info?.boxId2Amount?.[id] ?? 0;
  }

  get boxScore(): number {
    return this.info?.score ?? 0;
  }

  /** The kind that the score pays for next. */
  get nextExchangeBoxId(): number {
    return this.info?.scoreBoxId ?? 0;
  }

  get exchangeScoreBoxCost(): number {
    return this.info?.obtainScoreBoxCost ?? 0;
  }

  get canExchange(): boolean {
    return !!this.info && this.boxScore >= this.exchangeScoreBoxCost;
  }

  /** The rewards are in their models already; they are shown when the boxes on the screen have burst. */
  onOpenBox(opened: OpenedBoxes): void {
    if (this.info) this.info.score = this.boxScore + (opened.obtainExp ?? 0);
    const showRewards: ShowRewards = (onClosed) => {
      RewardModel.ins.writeIn(opened.rewardResults, RewardWriteMode.TIPS, { onPopRemoveHandler: onClosed });
      this.updateModel(TreasureBoxMsg.OPEN_TREASURE_BOX, opened);
    };
    // Told at once: until the show has begun, a further tap would open more or choose another kind.
    this.event(TreasureBoxMsg.NOTIFY_ANIMATION, showRewards);
  }

  onExchangeBox({ curScore, scoreBoxId, obtainScoreBoxCost }: ExchangedBox): void {
    const exchangedId = this.nextExchangeBoxId;
    if (this.info) Object.assign(this.info, { score: curScore, scoreBoxId, obtainScoreBoxCost });
    this.updateModel(TreasureBoxMsg.EXCHANGE_TREASURE_BOX, exchangedId);
  }

  writeReward({ code, amount }: RewardRecord): void {
    this.updateAmount(code, amount);
    this.updateModel(TreasureBoxMsg.ADD_TREASURE_BOX, code);
  }

  writeCost({ code, amount }: RewardRecord): void {
    this.updateAmount(code, -amount);
  }

  private updateAmount(id: number, change: number): void {
    this.info ??= { boxId2Amount: {}, score: 0, scoreBoxId: 0, obtainScoreBoxCost: Number.POSITIVE_INFINITY };
    this.info.boxId2Amount ??= {};
    this.info.boxId2Amount[id] = this.getBoxAmount(id) + change;
    this.updateModel(TreasureBoxMsg.AMOUNT_CHANGE);
  }
}
