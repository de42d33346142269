import { component } from '#engine/scene/ClassRegistry';
import { PlayerModule } from '#model/player/PlayerModule';
import { CharmConfigLO } from '#tables/player/CharmConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, list, row, title } from '#ui/layout/pieces';
import { bonusText } from './dressKinds';

const CharmItemH = bind(
  CBaseView,
  {
    needTF: label('', { x: -256, y: 0, w: 184, align: 'left' }),
    bonusTF: label('', { x: 256, y: 0, w: 312, align: 'right' }),
  },
  { frame: 'card', w: 560, h: 80 },
);

/** One step of the charm; the one that holds is green. */
@component('CharmItem')
class CharmItem extends CharmItemH {
  setData({ id, bonus, isHeld }: { id: number; bonus: string; isHeld: boolean }): void {
    this.needTF.text = `魅力超过${id}`;
    this.bonusTF.text = bonus;
    this.needTF.fontColor = this.bonusTF.fontColor = isHeld ? Look.jade : Look.fadedInk;
  }
}

const RoleCharmWinH = bind(CBaseWin, {
  titleTF: title('魅力'),
  valueBox: row({ h: 64 }, { valueTF: title('', { w: 480, size: 48, color: Look.cinnabar }) }),
  hintTF: label('激活形象可提升魅力', { color: Look.fadedInk }),
  stepList: list(() => CharmItem, { h: 344 }),
});

/** The player's charm, and what it brings. */
@component('RoleCharmWin')
export class RoleCharmWin extends RoleCharmWinH {
  override onShow(): void {
    const { charmValue } = PlayerModule.ins.vo;
    const rows = CharmConfigLO.getAll();
    const held = rows.filter(({ id }) => id < charmValue).at(-1);
    this.valueTF.text = `当前魅力 ${charmValue}`;
    this.stepList.array = rows.map((row) => ({ id: row.id, bonus: bonusText(row.charmAttrs), isHeld: row === held }));
  }
}
