import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { followReconnection } from '#login/account/followReconnection';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitList } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { MartialArtsEquipMsg } from '../MartialArtsEquipMsg';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import { MartialArtsEquipReplaceItem } from './MartialArtsEquipReplaceItem';

const MartialArtsEquipReplaceWinH = bind(CBaseWin, {
  titleTF: title(),
  list: list(() => MartialArtsEquipReplaceItem, { h: 720, empty: '没有合用的招式，去浮光掠影寻一寻吧' }),
});

/** All pieces that fit one slot of a card. */
@component('MartialArtsEquipReplaceWin')
export class MartialArtsEquipReplaceWin extends MartialArtsEquipReplaceWinH {
  override stopPropagation = false;
  private cardId = 0;
  private slotType = 0;

  override regView(): void {
    this.regViewFun(MartialArtsEquipMgr.ins, MartialArtsEquipMsg.MARTIAL_ARTS_EQUIP_WEAR_TASKOFF, this.updateView);
    followReconnection(this, this.updateView);
  }

  override onRefresh(cardId: number, slotType: number): void {
    this.cardId = cardId;
    this.slotType = slotType;
    this.titleTF.text = `选择${MartialArtsEquipTypeConfigLO.get(slotType)?.name ?? ''}`;
    this.list.renderHandler = (item) => item.setData(cardId);
    this.updateView();
    fitList(this.node, this.list, 720);
  }

  getEquipBtn(): Button | undefined {
    return itemInSight(this.list, 0)?.getComponent(MartialArtsEquipReplaceItem)?.getSureBtn();
  }

  private updateView(): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(this.cardId);
    if (card) this.list.array = MartialArtsEquipMgr.ins.equipReplaceOnlyIds(this.slotType, card.type);
    else this.timer.frameOnce(1, this, this.closeSelf);
  }
}
