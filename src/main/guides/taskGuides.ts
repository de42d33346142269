import { hitsNode } from '#engine/input/hitTest';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { itemInSight } from '#ui/list/itemInSight';
import { VList } from '#ui/list/VList';
import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import { MainScene } from '../scene/MainScene';
import { MissionWin } from '../tasks/mission/view/MissionWin';
import { BoundaryModule } from '../tasks/realm/BoundaryModule';
import { BoundaryWin } from '../tasks/realm/view/BoundaryWin';
import { GuideScript } from './GuideScript';
import type { GuidePanel } from './GuideStepVo';
import { firstShown } from './guideScreen';

interface Row {
  panel: Node;
  list: VList;
  index: number;
}

const isLit = (id: string) => RedPointMgr.ins.getRedPointVod(id).checkLight();

/** Points at the task bar while the player stands on the bare main screen. */
export class ClickTaskGuide extends GuideScript {
  override addStepRun(): void {
    this.taskBar().when(() => this.checkIsCanClickTask());
  }
}

/**
 * Leads through the task bar and the task's window to a button, for tasks that need no script of their own. The row's
 * `param` names window and button as "BackpackWin/openAllBtn", also for further windows; the first button with that
 * name counts. If it begins with a UI id, that function's red point has to be lit.
 */
export class TaskWindowGuide extends GuideScript {
  /** The list row with the button, if it lies in a list. Kept here, as the steps are built anew at every progress. */
  private row: Row | undefined;

  protected override canBeDone(): unknown {
    return this.params.every((word) => word.includes('/') || isLit(word));
  }

  override addStepRun(): void {
    const places = this.params.filter((word) => word.includes('/')).map((place) => place.split('/'));
    const panels = places.map(([name = '']) => ClassRegistry.byName(name) as GuidePanel);
    this.homeToFree();
    this.taskBar(panels);
    for (const [index, panel] of panels.entries()) {
      const button = places[index]?.[1] ?? '';
      this.press(panel, ({ node }) => this.buttonIn(node, button), panels.slice(index + 1)).when(() =>
        this.checkOpen(panel),
      );
    }
  }

  /** Finds the button. In a list it stays with its row, even if scrolling puts another row's button first. */
  private buttonIn(panel: Node, name: string): Node | undefined {
    const last = this.row;
    let cell: Node | undefined;
    if (last?.panel === panel && last.list.node?.activeInHierarchy && last.index < last.list.array.length) {
      cell = last.list.getCell(last.index) ?? itemInSight(last.list, last.index);
      // The player browses the list.
      if (!cell) return undefined;
    }
    const found = (cell && firstShown(cell, name)) ?? firstShown(panel, name);
    this.row = found && rowAround(found, panel);
    if (found && this.row && !isWholeIn(found, this.row.list.node)) itemInSight(this.row.list, this.row.index);
    return found;
  }
}

function rowAround(node: Node, panel: Node): Row | undefined {
  for (let cell = node; cell.parent; cell = cell.parent) {
    const list = cell.parent.parent?.getComponent(VList);
    if (list) return { panel, list, index: list.getCellIndex(cell) };
  }
  return undefined;
}

/** Whether the list's edge cuts nothing off, as a tap on a part outside would hit something else. */
function isWholeIn(node: Node, list: Node): boolean {
  const { w, h, anchor_X, anchor_Y } = node;
  const corner = (share: number) => node.localToWorld({ x: w * (share - anchor_X), y: h * (share - anchor_Y) });
  return hitsNode(list, corner(0)) && hitsNode(list, corner(1));
}

/** Leads from any window or hub back to the task bar. */
export class MainBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar();
  }
}

/** Leads to the timed missions. */
export class MissionTaskGuide extends GuideScript {
  override addStepRun(): void {
    this.press(MainBottomAreaScene, () => this.getPanel(MainScene)?.getTargetSystemView(), MissionWin);
  }
}

/** Leads to the button that raises the player's realm. */
export class BoundaryBreakGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return isLit(RedPointId.BOUNDARY);
  }

  override addStepRun(): void {
    this.homeToMain();
    this.press(MainScene, (scene) => scene.getTaskBar().getBoundaryBtn(), BoundaryWin);
    this.press(
      BoundaryWin,
      (win) => win.getRewardBtn() ?? (BoundaryModule.ins.canPromote() ? win.getBreakBtn() : null),
    );
  }
}

/** Leads from the realm's window back to the task bar. */
export class BoundaryBreakBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(BoundaryWin);
  }
}
