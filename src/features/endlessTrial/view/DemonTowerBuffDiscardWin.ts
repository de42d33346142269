import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { EndlessCellConfigLO } from '#tables/endlessTrial/EndlessCellConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, repeat, row, title } from '#ui/layout/pieces';
import { buffName, buffText } from '../buffLook';
import { EndlessModule } from '../EndlessModule';
import { EndlessMsg } from '../EndlessMsg';
import { EndlessNetCmd } from '../EndlessNetCmd';
import { DemonTowerBuffCellItem } from './DemonTowerBuffCellItem';

const DemonTowerBuffDiscardWinH = bind(CBaseWin, {
  titleTF: title('替换加成'),
  descTF: label('', { w: 528, wrap: true }),
  buffList: repeat(() => DemonTowerBuffCellItem, { flow: 'row', gap: 0, h: 112 }),
  effectTF: label('', { w: 528, color: Look.fadedInk }),
  buttonBox: row({ gap: 24 }, { cancelBtn: button('取消'), sureBtn: button('替换', { main: true }) }),
});

/** All cells are full: the player picks the buff that the new one replaces. */
@component('DemonTowerBuffDiscardWin')
export class DemonTowerBuffDiscardWin extends DemonTowerBuffDiscardWinH {
  private offered = 0;
  private cellId = 0;

  override regView(): void {
    this.regViewFun(EndlessModule.ins, EndlessMsg.ENDLESS_RESET, this.closeSelf);
  }

  /** `offered` is the place of the new buff in the offer. */
  override onShow(offered: number): void {
    this.offered = offered;
    this.cellId = 0;
    this.addClick(this.sureBtn, this.replace);
    this.addClick(this.cancelBtn, this.closeSelf);
    const buff = EndlessModule.ins.buffs.buffPoolList[offered];
    this.descTF.text = buff ? `加成已满，选择一个换成${buffName(buff.buffId)}（${buffText(buff)}）` : '';
    this.redraw();
  }

  private redraw(): void {
    const { buffs } = EndlessModule.ins;
    const held = buffs.cellBuffLvVo(this.cellId);
    this.effectTF.text = held ? `失去：${buffName(held.buffId)}（${buffText(held)}）` : '';
    this.buffList.show(EndlessCellConfigLO.getAll(), (item, cell) =>
      item.setData(cell, cell.id === this.cellId, () => {
        if (!buffs.isUnlocked(cell)) return;
        this.cellId = cell.id;
        this.redraw();
      }),
    );
  }

  private replace(): void {
    if (!this.cellId) {
      App.tips.toast('请选择一个技能丢弃');
      return;
    }
    EndlessNetCmd.ins.selectBuff(this.offered, this.cellId);
    this.closeSelf();
  }
}
