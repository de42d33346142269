import { component } from '#engine/scene/ClassRegistry';
import { EndlessBuffConfigLO } from '#tables/endlessTrial/EndlessBuffConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label, view } from '#ui/layout/pieces';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';

/** Every buff has a row of this quality. */
const LOWEST_QUALITY = 2;
const MENU_HEIGHT = 400;

const DemonTowerSetItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -136, y: 0 }),
    detailBtn: view(() => CommonSelectMenuButton, { x: 96, y: 0 }),
  },
  { w: 528, h: 80 },
);

/** One priority, and the buff that has it. */
@component('DemonTowerSetItem')
export class DemonTowerSetItem extends DemonTowerSetItemH {
  override onInit(): void {
    this.detailBtn.maxH = MENU_HEIGHT;
  }

  setData(priority: number, buffId: number | undefined, onChoose: (buffId?: number) => void): void {
    const buffs = EndlessBuffConfigLO.getMulti(['quailty'], [LOWEST_QUALITY]);
    const entries = buffs.map((buff) => new CommonMenuData<number | undefined>(buff.name, buff.buffId, buff.buffId));
    this.nameTF.text = `优先级${priority}`;
    this.detailBtn.setMenu([new CommonMenuData<number | undefined>('无', undefined, 0), ...entries], ({ data }) =>
      onChoose(data),
    );
    this.detailBtn.showKeySelect(buffId ?? 0);
  }
}
