import { MonsterLineups } from '#battle/net/MonsterLineups';
import { component } from '#engine/scene/ClassRegistry';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { difficultiesOf, lockOfOrder, type Order } from '../bountyRules';
import { TeamDungeonModule } from '../TeamDungeonModule';

const JiangHuOrderItemH = bind(
  CBaseView,
  {
    bgImg: image('ui_banner_red', { x: 0, y: 0, w: 144, h: 144, stretch: true }),
    bossIconImg: image('', { x: 0, y: 16, w: 96, h: 96 }),
    lockImg: image('lock', { x: 0, y: 16, w: 48, h: 48 }),
    nameTF: label('', { x: 0, y: -52, w: 136, size: TypeSize.small, ...ON_PICTURE }),
    lightImg: image(LookPicture.selected, { x: 0, y: 0, w: 152, h: 152, stretch: true }),
  },
  { w: 152, h: 152 },
);

/** A wanted man in the list. */
@component('JiangHuOrderItem')
export class JiangHuOrderItem extends JiangHuOrderItemH {
  declare dataSource: Order;

  setData(order: Order): void {
    const isLocked = !!lockOfOrder(order, TeamDungeonModule.ins.hunter);
    this.nameTF.text = order.name;
    this.lockImg.visible = isLocked;
    this.bgImg.gray = this.bossIconImg.gray = isLocked;
    this.lightImg.visible = TeamDungeonModule.ins.difficulty?.dungeonId === order.id;
    void this.showBoss(order);
  }

  private async showBoss(order: Order): Promise<void> {
    this.bossIconImg.skin = '';
    const lineup = await MonsterLineups.ins.get(difficultiesOf(order)[0]?.monsterIds?.[0] ?? 0);
    if (!this.isValid || this.dataSource !== order) return;
    this.bossIconImg.skin = RoleSkinLO.get(lineup?.fighterModelInfo.modelId ?? 0)?.circleIcon ?? '';
  }
}
