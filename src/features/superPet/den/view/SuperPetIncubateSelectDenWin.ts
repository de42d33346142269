import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { GuideMgr } from '#main/guides/GuideMgr';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { CostSO } from '#model/reward/CostSO';
import { RewardType } from '#model/reward/RewardType';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, label, list, richText, title } from '#ui/layout/pieces';
import type { EggRow } from '../../model/rows';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetIncubateMgr } from '../SuperPetIncubateMgr';
import { SuperPetIncubateSelectDenItem } from './SuperPetIncubateSelectDenItem';

const SuperPetIncubateSelectDenWinH = bind(CBaseWin, {
  titleTF: title('选择灵蛋'),
  list: list(() => SuperPetIncubateSelectDenItem, { horizontal: true, grow: false, h: 184 }),
  detailBox: backed(
    box(
      { w: 560, h: 224 },
      {
        timeNameTF: label('孵化时间：', { x: -248, y: 72, align: 'left', color: Look.fadedInk }),
        timeTF: label('', { x: -128, y: 72, align: 'left', color: Look.jade }),
        hintTF: label('点选一枚灵蛋，看看能孵出什么', { x: 0, y: -16, color: Look.fadedInk }),
        proHtml: richText('', { x: -248, y: 40, anchorX: 0, anchorY: 1, w: 496, align: 'left' }),
      },
    ),
    LookPicture.card,
  ),
  startBtn: button('开始孵化', { main: true }),
});

/** Chooses the egg for a den. */
@component('SuperPetIncubateSelectDenWin')
export class SuperPetIncubateSelectDenWin extends SuperPetIncubateSelectDenWinH {
  private denIndex = 0;
  private selected: EggRow | undefined;
  private readonly cells = new Set<SuperPetIncubateSelectDenItem>();

  override regView(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.refresh);
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.closeIfHatching);
  }

  override onShow(denIndex: number): void {
    this.denIndex = denIndex;
    this.selected = undefined;
    this.addClick(this.startBtn, this.startHatching);
    this.list.renderHandler = (cell, index) => {
      const egg = this.list.getItem(index);
      this.cells.add(cell);
      cell.setData(egg, egg === this.selected);
    };
    this.list.selectHandler = (index) => this.select(this.list.getItem(index));
    this.refresh();
  }

  override onHide(): void {
    this.cells.clear();
  }

  getGuideSelectEggItem(eggId: number): SuperPetIncubateSelectDenItem | undefined {
    if (BagModule.ins.getItemNumByBaseID(eggId) === 0) return undefined;
    return [...this.cells].find((cell) => cell.visible && cell.itemLo?.id === eggId);
  }

  hasGuideSelectedEgg(): boolean {
    return !!this.selected;
  }

  getGuideStartBtn(): Button {
    return this.startBtn;
  }

  private refresh(): void {
    const { selected } = this;
    this.list.array = SuperPetIncubateMgr.ins.getIncubateDenList();
    this.timeTF.text = selected ? hatchingTime(selected) : '暂无';
    this.hintTF.visible = this.startBtn.gray = !selected;
    this.proHtml.text = selected?.egeDesc ?? '';
  }

  /** The den may have got its egg by a request whose reply was lost with the line. */
  private closeIfHatching(): void {
    if (SuperPetIncubateMgr.ins.getIncubateVoById(this.denIndex)?.hasEge) this.closeSelf();
  }

  private select(egg: EggRow): void {
    if (!new CostSO({ type: RewardType.ITEM.name, code: egg.id, amount: 1 }).isEnough(true)) return;
    this.selected = egg;
    this.refresh();
    GuideMgr.ins.upDis();
  }

  private startHatching(): void {
    const { denIndex, selected } = this;
    if (!selected) App.tips.toast('请先选择灵蛋');
    else SuperPetNetCmd.ins.incubate(denIndex, selected.id, this.closer());
  }
}

/** In seconds for an egg that hatches within a minute, else in hours and minutes. */
function hatchingTime({ incubateTime }: EggRow): string {
  if (incubateTime < 60) return `${incubateTime}${DateUtil.secondText}`;
  return DateUtil.chineseCountDown3(incubateTime * 1000);
}
