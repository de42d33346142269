import type { ScrollView } from '#engine/controls/ScrollView';
import { Layout } from '#engine/layout/Layout';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { RewardCell, type RewardLike } from '#model/cell/RewardCell';
import { prefabOf } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';

/** Starts the cells after the title's animation. */
const FIRST_MS = 450;
const STEP_MS = 80;
/** This many cells appear one after the other, and the rest together. */
const MOST_STEPS = 12;
const POP_MS = 240;

/** The rewards of a result in a scroll view. They appear one after the other with the effect of their quality. */
export class WonCells {
  private readonly cells: RewardCell[] = [];

  constructor(private readonly scale = 1) {}

  show(
    { content }: ScrollView,
    rewards: readonly RewardLike[],
    placeOf: (index: number) => [x: number, y: number],
  ): void {
    if (!content) return;
    this.stop();
    leaveToCode(content);
    UIUtil.simpleReuse(content, this.cells, prefabOf(RewardCell), rewards, (cell: RewardCell, index: number) => {
      cell.setData(rewards[index]);
      cell.pos(...placeOf(index)).scaleXY(0.2, 0.2).alpha = 0;
      App.timer.once(FIRST_MS + STEP_MS * Math.min(index, MOST_STEPS), this, this.pop, [cell], false);
    });
  }

  stop(): void {
    App.timer.clearAll(this);
    for (const { node } of this.cells) App.Tween.clearAll(node);
  }

  private pop(cell: RewardCell): void {
    cell.alpha = 1;
    cell.showGetEffect();
    App.Tween.to(cell.node, { scaleX: this.scale, scaleY: this.scale }, POP_MS, 'backOut');
  }
}

function leaveToCode(content: Node): void {
  const layout = content.getComponent(Layout);
  if (layout) layout.type = 'none';
}
