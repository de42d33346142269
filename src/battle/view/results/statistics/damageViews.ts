import { component } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { list, row, tabs, title } from '#ui/layout/pieces';
import type { VList } from '#ui/list/VList';
import type { BattleDamageStatData } from './BattleDamageStatData';
import { BattleDamageMaItem, BattleDamagePetItem } from './damageItems';

interface Item extends Component {
  setData(stats: BattleDamageStatData): void;
}

/** Both sides next to each other, with the player's own on the left. */
function sides(item: () => new () => Item, empty: string) {
  return {
    headBox: row(
      { gap: 208 },
      {
        selfTF: title('我方', { color: Look.jade }),
        enemyTF: title('敌方', { color: Look.cinnabar }),
      },
    ),
    sidesBox: row(
      { grow: true, fill: true, gap: 16 },
      {
        selfContentBox: list(item, { empty }),
        enemyContentBox: list(item, { empty }),
      },
    ),
  };
}

function showSide(side: VList, stats: BattleDamageStatData, entries: readonly unknown[]): void {
  side.renderHandler = (item: Item) => item.setData(stats);
  side.array = entries;
}

const BattleDamageMaViewH = bind(CBaseView, {
  kindTabs: tabs(['主攻功法', '辅助功法']),
  ...sides(() => BattleDamageMaItem, '未用功法'),
});

/** The martial arts of both sides. */
@component('BattleDamageMaView')
export class BattleDamageMaView extends BattleDamageMaViewH {
  onUpdate(own: BattleDamageStatData, enemy: BattleDamageStatData): void {
    const show = (kind: number) => {
      const artsOf = (side: BattleDamageStatData) => (kind === 0 ? side.martialArtsMain() : side.martialArtsassist());
      showSide(this.selfContentBox, own, artsOf(own));
      showSide(this.enemyContentBox, enemy, artsOf(enemy));
    };
    this.kindTabs.selectHandler = show;
    this.kindTabs.selectIndex = 0;
    show(0);
  }
}

/** The companions of both sides. */
@component('BattleDamagePetView')
export class BattleDamagePetView extends bind(
  CBaseView,
  sides(() => BattleDamagePetItem, '未带侠客'),
) {
  onUpdate(own: BattleDamageStatData, enemy: BattleDamageStatData): void {
    showSide(this.selfContentBox, own, own.petVos());
    showSide(this.enemyContentBox, enemy, enemy.petVos());
  }
}
