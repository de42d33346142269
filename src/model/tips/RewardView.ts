import { component } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { fitView, prefabOf } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { fitTips } from '#ui/tips/fitTips';
import type { TipsInterface } from '#ui/tips/TipsInterface';
import { UIUtil } from '#ui/UIUtil';
import type { AttrValue } from '../attribute/AttrValue';
import { AttrLine } from '../cell/AttrLine';
import { openWays } from '../gainWay/openWays';
import { GainWayTipsItem } from '../gainWay/view/GainWayTipsItem';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { RewardViewH } from './RewardView.h';

declare module '#model/openView' {
  interface Views {
    RewardView: typeof RewardView;
  }
}

const WAY_STEP = 80;

/** The tips about a tapped reward: how many the player owns, what it does and where to get more. */
@component('RewardView', 'RewardDetailTips')
export class RewardView extends RewardViewH implements TipsInterface {
  override autodestroy = false;
  readonly isClickSelfClose = true;
  private readonly nodes: GainWayTipsItem[] = [];
  private readonly attrList: AttrLine[] = [];

  setData(parser: BaseRewardParser, showsWays = true): void {
    this.headView.setParser(parser);
    this.descHtml.text = parser.getDescription();
    const attrs = (parser.getAttrs() ?? []) as readonly AttrValue[];
    this.fill(this.attrRows, this.attrList, AttrLine, attrs, AttrLine.HEIGHT, (line) => {
      line.show(line.dataSource);
      line.nameTF.fontColor = Look.deepPaper;
      line.valueTF.fontColor = Look.gold;
    });
    this.fill(this.wayRows, this.nodes, GainWayTipsItem, showsWays ? openWays(parser) : [], WAY_STEP, (item) =>
      item.setData(item.dataSource),
    );
    this.panel.visible = this.attrBox.visible || this.box.visible;
    fitView(this.node);
    fitTips(this.node, this.panel);
    this.panel.scrollToTop();
  }

  /** Fills a box with rows. Without any rows, its title is hidden and takes no room. */
  private fill<T extends Component>(
    box: Node,
    items: T[],
    cls: new () => T,
    datas: readonly unknown[],
    step: number,
    show: (item: T) => void,
  ): void {
    const { length } = datas;
    UIUtil.simpleReuse(box, items, prefabOf(cls), datas, cls, (item: T, index) => {
      item.pos(0, ((length - 1) / 2 - index) * step);
      show(item);
    });
    box.h = length * step;
    const part = box.parent as Node;
    part.visible = length > 0;
  }
}
