import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, list, title } from '#ui/layout/pieces';
import { GrandChoiceItem, grandChoices } from '../../common/GrandChoiceItem';
import type { GrandLotteryModule } from '../GrandLotteryModule';

const GrandChoiceWinH = bind(CBaseWin, {
  titleTF: title('自选大奖'),
  descTF: label('', { color: Look.fadedInk }),
  grandList: list(() => GrandChoiceItem, { grid: true, h: 160 }),
  hintTF: label('再次点击查看物品信息', { size: TypeSize.small, color: Look.fadedInk }),
  checkBtn: button('确定', { main: true }),
});

/** Chooses the grand prize of the lottery behind a UI id. */
@component('GrandChoiceWin', 'ThemeLotteryGrandWin', 'LoulanGrandSelectWin')
export class GrandChoiceWin extends GrandChoiceWinH {
  private model: GrandLotteryModule | undefined;
  private uiId = '';
  private selectedId = 0;

  override regView(): void {
    watchActivities(this, this.closeIfEnded);
  }

  override onRefresh(model: GrandLotteryModule, uiId: string): void {
    this.model = model;
    this.uiId = uiId;
    this.descTF.text = `大奖可随时更换，${model.verb}次数不会重置`;
    this.addClick(this.checkBtn, this.confirm);
    this.select(this.parser?.selectGrandId ?? 0);
  }

  private get parser() {
    return this.model?.getParser(this.uiId);
  }

  private closeIfEnded(): void {
    if (this.model && !this.parser) this.closeSelf();
  }

  private select(grandId: number): void {
    this.selectedId = grandId;
    this.grandList.array = grandChoices(this.parser?.grandRewardLOs, grandId, (id) => this.select(id));
  }

  private confirm(): void {
    const { parser } = this;
    if (!parser) return;
    if (!this.selectedId) {
      App.tips.toast('请先选择大奖');
      return;
    }
    if (this.model?.selectGrand(parser.activityId, this.selectedId)) this.closeSelf();
  }
}
