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
 * Through the task bar into the task's window, and there to its button: for what needs no script of its own. The row's
 * `param` names them as "BackpackWin/openAllBtn", and so each further window; the first button of that name is meant.
 * A UI id before them has a red point that must be lit.
 */
export class TaskWindowGuide extends GuideScript {
  /** Where the button was seen last, if that lies in a list. The steps are built anew whenever a task counts on. */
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

  /** In a list the row stays the same: once it is scrolled away, the name would mean another button. */
  private buttonIn(panel: Node, name: string): Node | undefined {
    const last = this.row;
    let cell: Node | undefined;
    if (last?.panel === panel && last.list.node?.activeInHierarchy && last.index < last.list.array.length) {
      cell = last.list.getCell(last.index) ?? itemInSight(last.list, last.index);
      // The player looks around.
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

/** A tap on what the list's edge cuts off would hit something else. */
function isWholeIn(node: Node, list: Node): boolean {
  const { w, h, anchor_X, anchor_Y } = node;
  const corner = (share: number) => node.localToWorld({ x: w * (share - anchor_X), y: h * (share - anchor_Y) });
  return hitsNode(list, corner(0)) && hitsNode(list, corner(1));
}

/** From any window or hub back to the task bar. */
export class MainBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar();
  }
}

/** To the timed missions. */
export class MissionTaskGuide extends GuideScript {
  override addStepRun(): void {
    this.press(MainBottomAreaScene, () => this.getPanel(MainScene)?.getTargetSystemView(), MissionWin);
  }
}

/** Rises to the next realm. */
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

/** From the realm's window back to the task bar. */
export class BoundaryBreakBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(BoundaryWin);
  }
}
