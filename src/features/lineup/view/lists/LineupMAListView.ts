import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { MartialArtsDeployMgr } from '#features/martialArts/deploy/MartialArtsDeployMgr';
import { MartialArtsTypeBar } from '#features/martialArts/view/MartialArtsTypeBar';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { LineupMgr } from '../../LineupMgr';
import { LineupPresetMiddleware } from '../../LineupPresetMiddleware';
import { LineupTabType } from '../../LineupTabType';
import { LineupMAItem } from './LineupMAItem';

const LineupMAListViewH = bind(
  CBaseView,
  {
    list: list(() => LineupMAItem, { grid: true, empty: '没有可上阵的功法，去求学寻访吧' }),
    tabBox: view(() => MartialArtsTypeBar),
  },
  { w: 640, h: 400, gap: 0 },
);

/** The main or the assist martial arts to choose from. Each kind has a view of its own, which keeps its filter. */
@component('LineupMAListView')
export class LineupMAListView extends LineupMAListViewH {
  private hasFilter = false;

  /** For guides: the best card that can still join the lineup. */
  getNextItem(): Node | undefined {
    return itemInSight(
      this.list,
      this.list.array.findIndex((card) => LineupMgr.ins.canJoin(card)),
    );
  }

  show(kind: LineupTabType): void {
    const isAssist = kind === LineupTabType.AUX_MA;
    if (!this.hasFilter) {
      this.hasFilter = true;
      this.tabBox.setData(MartialArtsDeployMgr.ins.typesOf(isAssist), () => {
        this.show(kind);
        this.list.scrollTo(0);
      });
    }
    const preset = LineupPresetMiddleware.ins;
    const type = this.tabBox.selected;
    this.list.array = isAssist ? preset.getSubMA(type) : preset.getMainMA(type);
  }
}
