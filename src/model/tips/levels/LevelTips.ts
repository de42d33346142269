import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { prefabOf } from '#ui/layout/bind';
import { fitTips } from '#ui/tips/fitTips';
import { UIUtil } from '#ui/UIUtil';
import type { LevelRow } from './LevelRow';
import { LevelTipsH } from './LevelTips.h';

interface Leveled {
  readonly level: number;
}

/** Base of tips with a list of levels: the thing with its present level, and below it what every level brings. */
export class LevelTips extends LevelTipsH {
  override autodestroy = false;
  /** Greatest height. Tips in the middle of the screen can be higher than others. */
  protected maxHeight: number | undefined;
  private readonly rows: LevelRow[] = [];

  override onShow(): void {
    this.addListener(this.panel.content as Node, NodeEvent.SIZE_CHANGED, this.fit);
  }

  /** `fill` draws one row. Its `before` is the row of the level below. */
  protected showLevels<T extends LevelRow, R extends Leveled>(
    cls: new () => T,
    levels: readonly R[],
    fill: (row: T, isLast: boolean, before: R | undefined) => void,
  ): void {
    const content = this.panel.content as Node;
    UIUtil.simpleReuse(content, this.rows, prefabOf(cls), levels, cls, (row: T, index) =>
      fill(row, index === levels.length - 1, levels[index - 1]),
    );
    this.fit();
    this.panel.scrollToTop();
  }

  /** Shows the present level. A thing before its first level is shown with the one below that. */
  protected showLevel(current: Leveled | undefined, levels: readonly Leveled[]): void {
    const level = current?.level ?? (levels[0]?.level ?? 1) - 1;
    this.levelTF.text = `${level}级`;
  }

  private fit(): void {
    fitTips(this.node, this.panel, this.maxHeight);
  }
}
