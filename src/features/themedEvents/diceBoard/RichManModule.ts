import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import type { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { openActivity } from '#features/lottery/common/openActivity';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { UiId } from '#framework/UiId';
import { keepRedPoints } from '#model/keepRedPoints';
import { RichManModuleIdx } from '#net/protocol/RichManModuleIdx';
import { RichManMsg } from './RichManMsg';
import { RichManNetCmd } from './RichManNetCmd';
import { RichManParser } from './RichManParser';
import type { BoardRecord, DiceAmount } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    RichManModule: RichManModule;
  }
}

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { stepNum: 0, useFreeNum: 0, useChargeNum: 0 };

export const openBoard = () => openActivity(UiId.RICH_MAN, RichManParser);

/** Keeps the boards of the dice events, which come apart from their activities, and how the player likes to throw. */
@MVCRegister('RichManModule')
export class RichManModule extends BaseModule {
  declare static readonly ins: RichManModule;
  static override readonly moduleId = RichManModuleIdx.MODULE;

  diceAmount: DiceAmount = 1;
  isSkip = false;
  private readonly boards = new Map<number, BoardRecord>();

  override onInit(): void {
    this.boards.clear();
  }

  override onEnterGame(): void {
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivitySingleAdd, this.onAdded);
    this.askForBoards();
    const models = [this, ActivityModule.ins];
    keepRedPoints(UiId.RICH_MAN, models, { [UiId.RICH_MAN]: () => openBoard()?.hasSomething() });
    keepRedPoints(UiId.RICH_MAN_DARE, models, { [UiId.RICH_MAN_DARE]: () => !!openBoard()?.laps.due.length });
  }

  getRichInfoByPromotionId(activityId: number): BoardRecord | undefined {
    return this.boards.get(activityId);
  }

  /** Asks for the boards that haven't come yet. */
  askForBoards(): void {
    for (const { activityId } of ActivityModule.ins.parsers.filter((parser) => parser instanceof RichManParser)) {
      if (!this.boards.has(activityId)) RichManNetCmd.ins.getInfo(activityId);
    }
  }

  setBoard(activityId: number, board: BoardRecord): void {
    this.boards.set(activityId, { ...NOTHING_YET, ...board });
    this.updateModel(RichManMsg.INFO_CHANGE);
  }

  /** An event that comes again has a new board. */
  private onAdded(_type: string, added: readonly BaseActivityParser[] = []): void {
    for (const { activityId } of added) this.boards.delete(activityId);
    this.askForBoards();
  }
}
