import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { itemInSight } from '#ui/list/itemInSight';
import { openSelector } from '#ui/openSelector';
import { listedMalls, type MallGroup } from '../mallRules';
import { MallSceneH } from './MallScene.h';

/** All malls that are open, with a tab for each type. */
@component('MallScene')
export class MallScene extends MallSceneH {
  private groups: MallGroup[] = [];
  private group: MallGroup | undefined;

  /** Takes a mall's id. A closed mall only says what opens it; an unknown one leads to the first type. */
  static override openUI(param?: unknown): void {
    const mallId = openSelector(param, '');
    if (ConditionMgr.checkCondition(MallSettingLO.get(mallId)?.lockKey, true)) super.openUI(mallId);
  }

  override onInit(): void {
    this.tabList.renderHandler = (item, index) => {
      const group = this.groups[index];
      if (group) item.show(group[0], group === this.group);
    };
    this.tabList.selectHandler = (index) => this.onTab(this.groups[index]);
  }

  override onRefresh(mallId: string): void {
    this.addClick(this.closeBtn, this.closeSelf);
    this.groups = listedMalls();
    const wantedType = MallSettingLO.get(mallId)?.mallType;
    const index = Math.max(
      0,
      this.groups.findIndex(([{ mallType }]) => mallType === wantedType),
    );
    this.select(this.groups[index], mallId);
    this.tabList.scrollTo(index);
  }

  getCloseBtn() {
    return this.closeBtn;
  }

  /** The tab of the type that this mall stands for. */
  getTabBtn(mallId: string) {
    return itemInSight(
      this.tabList,
      this.groups.findIndex(([{ id }]) => id === mallId),
    );
  }

  getMallCommonView() {
    return this.mallView;
  }

  checkOpenMall(mallId: string): boolean {
    return this.group?.[0].id === mallId;
  }

  private onTab(group: MallGroup | undefined): void {
    if (group && group !== this.group && ConditionMgr.checkCondition(group[0].lockKey, true)) {
      this.select(group, group[0].id);
    }
  }

  private select(group: MallGroup | undefined, mallId: string): void {
    this.group = group;
    this.tabList.array = this.groups;
    this.mallView.visible = !!group;
    if (group) this.mallView.upView(mallId, group);
  }
}
