import { component } from '#engine/scene/ClassRegistry';
import { functionTitle } from '#model/gainWay/functionTitle';
import type { BattleJumpConfigLO } from '#tables/battle/BattleJumpConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label } from '#ui/layout/pieces';

export type WayToGrow = TableRow<typeof BattleJumpConfigLO>;

const BattleFailItemH = bind(
  CBaseView,
  {
    iconImg: image('', { w: 80, h: 80 }),
    textBox: column(
      { grow: true, align: 'start', gap: 0 },
      {
        nameTF: label('', { fill: true, align: 'left', size: TypeSize.large }),
        descTF: label('', { fill: true, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    goBtn: button('前往', { w: 136, h: 72 }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 112 },
);

/** Advice on how to get stronger. Without its own text or picture it uses those of the function. */
@component('BattleFailItem')
export class BattleFailItem extends BattleFailItemH {
  private onGo: (() => void) | undefined;

  override onInit(): void {
    this.addClick(this.goBtn, () => this.onGo?.());
  }

  setData(way: WayToGrow, onGo: () => void): void {
    this.onGo = onGo;
    const uiId = way.openFun?.data ?? '';
    this.iconImg.skin = way.icon || (UiSettingLO.get(uiId)?.gainIcon ?? '');
    this.nameTF.text = way.name || functionTitle(uiId);
    this.descTF.text = way.desc;
  }
}
