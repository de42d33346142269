import type { Node } from '#engine/scene/Node';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, prefabOf } from '#ui/layout/bind';
import { scroll } from '#ui/layout/pieces';
import { fitTips } from '#ui/tips/fitTips';
import { tipsLabel } from '#ui/tips/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { ChoiceRow } from './ChoiceRow';

const ChoiceTipsH = bind(
  CBaseView,
  { hintTF: tipsLabel('轻点选择'), panel: scroll({ h: 200, gap: 4 }) },
  { frame: 'tips', w: 464, gap: 12 },
);

/** What tips share that let the player choose one of several things. */
export class ChoiceTips extends ChoiceTipsH {
  override autodestroy = false;
  protected readonly rows: ChoiceRow[] = [];

  protected showChoices<T extends ChoiceRow>(
    cls: new () => T,
    choices: readonly unknown[],
    fill: (row: T) => void,
  ): void {
    const content = this.panel.content as Node;
    UIUtil.simpleReuse(content, this.rows, prefabOf(cls), choices, cls, fill);
    fitTips(this.node, this.panel);
    this.panel.scrollToTop();
  }
}
