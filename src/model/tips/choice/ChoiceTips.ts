import type { Node } from '#engine/scene/Node';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, prefabOf } from '#ui/layout/bind';
import { scroll } from '#ui/layout/pieces';
import { fitTips } from '#ui/tips/fitTips';
import { tipsLabel } from '#ui/tips/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { ChoiceRow } from './ChoiceRow';

const HINT = '轻点选择';

const ChoiceTipsH = bind(
  CBaseView,
  { hintTF: tipsLabel(HINT), panel: scroll({ h: 200, gap: 4 }) },
  { frame: 'tips', w: 464, gap: 12 },
);

/** Base of tips in which the player chooses one of several things. */
export class ChoiceTips extends ChoiceTipsH {
  override autodestroy = false;
  /** Shown when there is nothing to choose from. */
  protected emptyHint = '没有可选的物品';
  protected readonly rows: ChoiceRow[] = [];

  protected showChoices<T extends ChoiceRow>(
    cls: new () => T,
    choices: readonly unknown[],
    fill: (row: T) => void,
  ): void {
    const content = this.panel.content as Node;
    this.hintTF.text = choices.length > 0 ? HINT : this.emptyHint;
    UIUtil.simpleReuse(content, this.rows, prefabOf(cls), choices, cls, fill);
    fitTips(this.node, this.panel);
    this.panel.scrollToTop();
  }
}
