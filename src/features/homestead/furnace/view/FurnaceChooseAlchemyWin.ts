import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { GuideMgr } from '#main/guides/GuideMgr';
import { CostList } from '#model/cell/CostList';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, column, emptyState, label, repeat, scroll, tabs, title, view } from '#ui/layout/pieces';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { type Elixir, FurnaceModule } from '../FurnaceModule';
import { FurnaceMsg } from '../FurnaceMsg';
import { FurnaceNetCmd } from '../FurnaceNetCmd';
import { FurnaceAlchemySecondTabItem } from './FurnaceAlchemySecondTabItem';

const FurnaceChooseAlchemyWinH = bind(CBaseWin, {
  titleTF: title('丹方'),
  stageTabs: tabs([]),
  elixirPanel: scroll(
    { horizontal: true, h: 176, w: 576 },
    { elixirBox: repeat(() => FurnaceAlchemySecondTabItem, { flow: 'row', gap: 8 }) },
  ),
  detailBox: backed(
    column(
      { w: 576, pad: 24, gap: 12, live: true },
      {
        nameTF: label('', { size: TypeSize.large }),
        yieldTF: label('', { color: Look.jade }),
        descTF: label('', { w: 520, wrap: true, color: Look.fadedInk }),
        limitTF: label('', { w: 520, wrap: true, size: TypeSize.small }),
        costTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
        costList: view(() => CostList),
      },
    ),
    LookPicture.card,
  ),
  emptyView: emptyState('丹房再高一级，便有丹方可炼'),
  sureBtn: button('炼制', { main: true }),
});

/** The recipes that the furnace can smelt. Each is learnt once, and then chosen for the next batches. */
@component('FurnaceChooseAlchemyWin')
export class FurnaceChooseAlchemyWin extends FurnaceChooseAlchemyWinH {
  /** The group and the recipe stay chosen from one visit to the next. */
  private presetStage: number | undefined;
  private baseId: number | undefined;

  override regView(): void {
    const { INSTALLATION_ELIXIR_ACTIVATE, INSTALLATION_ELIXIR_UPDATE } = FurnaceMsg;
    this.regViewFun(FurnaceModule.ins, [INSTALLATION_ELIXIR_ACTIVATE, INSTALLATION_ELIXIR_UPDATE], this.redraw);
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.redraw);
  }

  override onShow(): void {
    this.baseId ??= FurnaceModule.ins.selectElixirId;
    this.presetStage ??= this.elixir?.stage;
    this.stageTabs.selectHandler = (index) => this.chooseStage(FurnaceModule.ins.elixirStages[index]?.id);
    this.setTap(() => this.sure(), this.sureBtn);
    this.redraw();
  }

  // For guides

  getGuideNavbarInfo(): { baseId: number | undefined; presetStage: number | undefined } {
    return { baseId: this.baseId, presetStage: this.presetStage };
  }

  getGuideStageTab(stage: number): Node | undefined {
    return this.stageTabs.tabAt(FurnaceModule.ins.elixirStages.findIndex(({ id }) => id === stage));
  }

  getGuideElixir(elixirId: number): Node | undefined {
    return this.elixirBox.items.find((item) => item.elixirId === elixirId)?.node;
  }

  getGuideSureBtn(): Button {
    return this.sureBtn;
  }

  private get elixir(): Elixir | undefined {
    return FurnaceModule.ins.elixirLo(this.baseId);
  }

  private chooseStage(stage: number | undefined): void {
    this.presetStage = stage;
    this.redraw();
  }

  private choose(elixir: Elixir): void {
    this.baseId = elixir.id;
    this.redraw();
  }

  private redraw(): void {
    const { ins: furnace } = FurnaceModule;
    const stages = furnace.elixirStages;
    const stage = stages.find(({ id }) => id === this.presetStage) ?? stages[0];
    const elixirs = stage ? furnace.elixirsOf(stage.id) : [];
    this.presetStage = stage?.id;
    if (!elixirs.some(({ id }) => id === this.baseId)) this.baseId = elixirs[0]?.id;
    this.stageTabs.array = stages.map(({ name }) => name);
    if (stage) this.stageTabs.selectIndex = stages.indexOf(stage);
    this.elixirBox.show(elixirs, (item, elixir) =>
      item.setData(elixir, elixir.id === this.baseId, () => this.choose(elixir)),
    );
    this.emptyView.visible = stages.length === 0;
    this.stageTabs.visible = this.elixirPanel.visible = this.detailBox.visible = this.sureBtn.visible = !!stage;
    this.showDetails();
    fitView(this.node);
    GuideMgr.ins.delayUpDis();
  }

  private showDetails(): void {
    const { elixir } = this;
    if (!elixir) return;
    const isActive = FurnaceModule.ins.elixiSmeltIsActive(elixir);
    this.nameTF.text = elixir.produceReward?.item1st?.parser?.getName() ?? '';
    this.yieldTF.text = `每炉炼制出${elixir.amount?.join('~')}颗`;
    this.descTF.text = elixir.desc;
    this.limitTF.text = isActive
      ? `使用限制：${elixir.useDesc}`
      : `炼制限制：${elixir.unlockLevel}级${FurnaceModule.ins.getBuild()?.baseLo.name ?? ''}可以炼制`;
    this.costTF.text = isActive ? '炼制消耗' : '激活消耗';
    this.costList.setCosts(isActive ? elixir.costItems : elixir.activeCosts);
    this.sureBtn.text = isActive ? '炼制' : '激活';
  }

  private sure(): void {
    const { elixir } = this;
    if (!elixir) return;
    if (!FurnaceModule.ins.elixiSmeltIsActive(elixir)) {
      const isPayable =
        FurnaceModule.ins.elixiSmeltIsUnlock(elixir, true) && (elixir.activeCosts?.isEnough(true) ?? true);
      if (isPayable) FurnaceNetCmd.ins.activate(elixir.id);
    } else if (elixir.costItems?.isEnough(true) ?? true) {
      FurnaceModule.ins.setSelectElixirId(elixir.id);
      this.closeSelf();
    }
  }
}
