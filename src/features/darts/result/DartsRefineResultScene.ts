import { component } from '#engine/scene/ClassRegistry';
import { bind, prefabOf } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { DartsStateMgr } from '../DartsStateMgr';
import { type ByWeapon, numericEntries } from '../records';
import { MIDDLE } from '../view/pieces';
import { DartsRefineItem } from './DartsRefineItem';
import { RefineResultPlayAni } from './RefineResultPlayAni';
import { RevealScene } from './RevealScene';
import { goOnHint } from './ShadedScene';

const DartsRefineResultSceneH = bind(RevealScene, { endBox: box(MIDDLE, { hintTF: goOnHint(MIDDLE) }) });

/** The weapons that have just risen. */
@component('DartsRefineResultScene')
export class DartsRefineResultScene extends DartsRefineResultSceneH {
  protected override readonly animClass = RefineResultPlayAni;
  private readonly items: DartsRefineItem[] = [];

  /** Takes the levels gained, which the model has added already. */
  override onRefresh(levels: ByWeapon): void {
    const gains = numericEntries(levels);
    UIUtil.simpleReuse(this.cellBox, this.items, prefabOf(DartsRefineItem), gains, (item: DartsRefineItem) => {
      const [id, gained] = item.dataSource;
      item.setData(id, DartsStateMgr.ins.GetLastLevel(id) - gained, gained);
    });
    const cells = this.items.slice(0, gains.length).map(({ node }) => node);
    this.reveal({ title: '强化成功', cells, rowHeight: 156, maxHeight: 450 });
  }
}
