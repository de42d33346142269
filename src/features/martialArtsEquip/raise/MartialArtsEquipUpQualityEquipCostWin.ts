import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitList } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import { MartialArtsEquipUpQualityEquipCostItem } from './MartialArtsEquipUpQualityEquipCostItem';

const MartialArtsEquipUpQualityEquipCostWinH = bind(CBaseWin, {
  titleTF: title('升品材料'),
  list: list(() => MartialArtsEquipUpQualityEquipCostItem, { h: 720, empty: '没有这一品质的招式，去浮光掠影寻一寻吧' }),
});

/** Lets the player choose one of the pieces that may pay for a quality rise. */
@component('MartialArtsEquipUpQualityEquipCostWin')
export class MartialArtsEquipUpQualityEquipCostWin extends MartialArtsEquipUpQualityEquipCostWinH {
  override stopPropagation = false;

  override regView(): void {
    followReconnection(this, () => this.list.reload());
  }

  override onRefresh(onlyIds: readonly number[], onChoose: (onlyId: number) => void): void {
    this.list.renderHandler = (item) =>
      item.setData((onlyId) => {
        onChoose(onlyId);
        MartialArtsEquipUpQualityEquipCostWin.closeUI();
      });
    this.list.array = onlyIds;
    fitList(this.node, this.list, 720);
  }

  /** For guides: the button of the free piece that least was put into. */
  getExtraCostItem(): Button | undefined {
    const pieces = this.list.array.flatMap((onlyId) => MartialArtsEquipMgr.ins.equipVoToOnlyId(onlyId) ?? []);
    const free = pieces.filter(({ martialArtsVo }) => !martialArtsVo);
    const [plainest] = free.sort((a, b) => a.stage - b.stage || a.totalExp - b.totalExp);
    const index = this.list.array.indexOf(plainest?.onlyId);
    return itemInSight(this.list, Math.max(0, index))
      ?.getComponent(MartialArtsEquipUpQualityEquipCostItem)
      ?.getSureBtn();
  }
}
