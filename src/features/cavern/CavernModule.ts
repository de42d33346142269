import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CavernModuleIdx } from '#net/protocol/CavernModuleIdx';
import { CavernEventConfigLO } from '#tables/cavern/CavernEventConfigLO';
import { CavernGlobalSettingLO } from '#tables/cavern/CavernGlobalSettingLO';
import { CavernEventType } from './CavernEventType';
import { CavernMsg } from './CavernMsg';
import { CavernNetCmd } from './CavernNetCmd';
import type { Cell } from './path/Cell';
import {
  CavernCellState,
  type CavernChoiceReply,
  type CavernEventRecord,
  type CavernInfo,
  type CavernVerdict,
  type CellStates,
} from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    CavernModule: CavernModule;
  }
}

/** A coordinate that the server leaves out is 0. */
const ORIGIN: Cell = { x: 0, y: 0 };

/** How the server names a cell. */
export const keyOf = ({ x, y }: Cell) => `${x}_${y}`;

/** One floor of the cavern: what is known of its cells, what they hold, and where the player stands. */
@MVCRegister('CavernModule')
export class CavernModule extends BaseModule {
  declare static readonly ins: CavernModule;
  static override readonly moduleId = CavernModuleIdx.MODULE;

  cavernInfo: CavernInfo | undefined;
  /** The player has gone down, and the next floor has still to be asked for. */
  isFloorLeft = false;
  private readonly eventMap = new Map<string, CavernEventRecord>();

  override onInit(info?: CavernInfo): void {
    this.cavernInfo = info;
    this.isFloorLeft = false;
    this.eventMap.clear();
    for (const event of info?.cellEvents ?? []) {
      event.cell = { ...ORIGIN, ...event.cell };
      this.eventMap.set(keyOf(event.cell), event);
    }
    this.updateModel(CavernMsg.INFO);
  }

  get columns(): number {
    return (CavernGlobalSettingLO.FamlHrlie_MAX_POINT?.values[0] ?? 0) + 1;
  }

  get rows(): number {
    return (CavernGlobalSettingLO.FamlHrlie_MAX_POINT?.values[1] ?? 0) + 1;
  }

  /** The cells of the floor, row by row. */
  get cells(): Cell[] {
    const { columns, rows } = this;
    return Array.from({ length: columns * rows }, (_, at) => ({ x: at % columns, y: Math.floor(at / columns) }));
  }

  /** Where the player stands; nothing before the first visit. */
  get point(): Cell | undefined {
    const point = this.cavernInfo?.point;
    return point && { ...ORIGIN, ...point };
  }

  get events(): readonly CavernEventRecord[] {
    return [...this.eventMap.values()];
  }

  /** The player's blessing: one id at most. */
  getBuffIds(): number[] {
    const id = this.cavernInfo?.buffId;
    return id ? [id] : [];
  }

  getEventData(cell: Cell): CavernEventRecord | undefined {
    return this.eventMap.get(keyOf(cell));
  }

  getCellState(cell: Cell): CavernCellState | undefined {
    return this.cavernInfo?.cellStatus?.[keyOf(cell)];
  }

  isExplored(cell: Cell): boolean {
    return this.getCellState(cell) === CavernCellState.EXPLORE;
  }

  /** What the player finds there now: nothing before the cell is explored, and nothing after it is done. */
  getEventType(cell: Cell): CavernEventType {
    const event = this.getEventData(cell);
    if (!event || event.finish || !this.isExplored(cell)) return CavernEventType.EMPTY;
    return (CavernEventConfigLO.get(event.eventId)?.type as CavernEventType | undefined) ?? CavernEventType.EMPTY;
  }

  isWalkable(cell: Cell): boolean {
    const state = this.getCellState(cell);
    return (!state || state === CavernCellState.EXPLORE) && this.getEventType(cell) === CavernEventType.EMPTY;
  }

  /** Replies tell only of what has changed. */
  updateCellState(states: CellStates | undefined): void {
    App.log.log('更新的格子状态', states);
    if (this.cavernInfo) this.cavernInfo.cellStatus = { ...this.cavernInfo.cellStatus, ...states };
  }

  onMoved({ x, y }: Cell): void {
    if (this.cavernInfo) this.cavernInfo.point = { x, y };
    this.updateModel(CavernMsg.MOVE);
  }

  finishEvent(cell: Cell, { changeCells, buffId, finish, rewards, room }: CavernChoiceReply): void {
    if (this.cavernInfo) this.cavernInfo.buffId = buffId;
    this.complete(cell, { changeCells, finish });
    if (rewards) RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    if (!room) return;
    BattleRoomMgr.ins.enter(room.battleInitInfo, (_isWin, verdict: CavernVerdict | null, isUnjudged) => {
      // The server may have decided, and its answer be lost or late.
      if (isUnjudged || verdict?.finish === undefined) void CavernNetCmd.ins.getInfo();
      else if (verdict.finish) this.complete(cell, verdict);
    });
  }

  private complete(cell: Cell, { changeCells, finish }: CavernVerdict): void {
    const event = this.getEventData(cell);
    if (event) event.finish = !!finish;
    this.updateCellState(changeCells);
    this.updateModel(CavernMsg.EVENT_COMPLETE);
  }
}
