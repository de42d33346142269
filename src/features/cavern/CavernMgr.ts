import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RequestLock } from '#framework/requests/RequestLock';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { isInReach } from '#main/guides/guideScreen';
import { CavernGlobalSettingLO } from '#tables/cavern/CavernGlobalSettingLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { CavernEventType } from './CavernEventType';
import { CavernModule, keyOf } from './CavernModule';
import { CavernNetCmd } from './CavernNetCmd';
import { findWay } from './findWay';
import { type Cell, isSameCell } from './path/Cell';
import { CavernCellState } from './records';
import { CavernBlessWin } from './view/CavernBlessWin';
import { CavernMonsterWin } from './view/CavernMonsterWin';
import { type CavernPlayer, WalkEnd } from './view/CavernPlayer';
import { CavernScene } from './view/CavernScene';

const take = (cell: Cell) => CavernNetCmd.ins.choice(cell);

/** Opens what a cell holds, unless the player looks at something else by then: a tap on the cell opens it later. */
const offer = (open: (cell: Cell) => void) => (cell: Cell) => {
  if (isInReach(CavernScene)) open(cell);
};

/** What happens when the player comes to a cell. */
const EVENTS: Readonly<Record<CavernEventType, (cell: Cell) => void>> = {
  [CavernEventType.EMPTY]: () => {},
  [CavernEventType.RANDOM_REWARD]: take,
  [CavernEventType.RECOVER]: take,
  [CavernEventType.CLEAR_SMOKE]: take,
  [CavernEventType.BLESS]: offer((cell) => CavernBlessWin.openUI(cell)),
  [CavernEventType.MONSTER]: offer((cell) => CavernMonsterWin.openUI(cell)),
  [CavernEventType.OPEN_DOOR]: offer((cell) =>
    ConfirmWin.openTips('传送门通往下一层，离开后无法返回，是否前往？', () => CavernMgr.ins.leaveFloor(cell)),
  ),
};

/** Leads the player's figure through the cavern: from the tap on a cell to what happens there. */
@SingletonM
export class CavernMgr {
  declare static readonly ins: CavernMgr;
  /** The figure doesn't walk, it is there at once. */
  jumpAni = false;
  /** Where the latest tap leads, until all is done there. */
  private target: Cell | undefined;
  /** Shut from the end of a walk until the server knows of it, and from the way down until the next floor is there. */
  private readonly report = new RequestLock();

  /** False: the server has refused. */
  async enterGame(): Promise<boolean> {
    const model = CavernModule.ins;
    if (model.isFloorLeft) await CavernNetCmd.ins.getInfo();
    else if (!model.point) await CavernNetCmd.ins.enterGame();
    return !!model.point && !model.isFloorLeft;
  }

  /** The scene has closed, or the map is another one: a walk under way leads nowhere any more. */
  forget(): void {
    this.target = undefined;
    this.report.release();
  }

  leaveFloor(portal: Cell): void {
    CavernNetCmd.ins.enterNext(portal, this.report.hold());
  }

  async tap(cell: Cell, player: CavernPlayer): Promise<void> {
    GuideTaskModel.ins.submitTask();
    if (CavernModule.ins.isFloorLeft) return void CavernNetCmd.ins.getInfo();
    if (isSameCell(cell, player.coord)) return;
    const refusal = refusalOf(cell);
    if (refusal) return App.tips.toast(refusal);
    if (this.report.isLocked || isSameCell(cell, this.target)) return;

    const target = { ...cell };
    this.target = target;
    const type = CavernModule.ins.getEventType(cell);
    if (await this.moveTo(cell, player)) EVENTS[type](cell);
    if (this.target === target) this.target = undefined;
  }

  /** True once the player stands where the tap was meant to lead. */
  private async moveTo(cell: Cell, player: CavernPlayer): Promise<boolean> {
    const path = findWay(player.coord, cell);
    if (!path) {
      App.tips.toast('无法到达');
      return false;
    }
    if (path.length === 0) return true;
    const isHidden = !CavernModule.ins.isExplored(cell);
    const end = this.jumpAni ? player.jump(path) : await player.moveByPath(path);
    if (end === WalkEnd.REPLACED) return false;
    const release = end === WalkEnd.ARRIVED ? this.report.hold() : undefined;
    // A walk that was cut short is reported as it was planned.
    const isReported = await CavernNetCmd.ins.move(path.map(keyOf), isHidden ? cell : null);
    release?.();
    if (isReported) CavernModule.ins.onMoved(player.coord);
    return isReported && end === WalkEnd.ARRIVED;
  }
}

/** Stamina is asked for by every tap, also one that only walks. */
function refusalOf(cell: Cell): string | undefined {
  const state = CavernModule.ins.getCellState(cell);
  if (state === CavernCellState.LOCK) return '未解锁';
  if (state === CavernCellState.FROG) return '无法到达';
  return CavernGlobalSettingLO.FamlHrlie_EXPLORE_COSTS?.isEnough(false) === false ? '体力不足' : undefined;
}
