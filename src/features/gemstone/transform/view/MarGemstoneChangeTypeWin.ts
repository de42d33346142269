import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { GemstoneTransformConfigLO } from '#tables/gemstone/GemstoneTransformConfigLO';
import { GemstoneValueConfigLO } from '#tables/gemstone/GemstoneValueConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { GemstoneCompsiteMgr } from '../../compose/GemstoneCompsiteMgr';
import { GemstoneMsg } from '../../GemstoneMsg';
import { GemstoneNetCmd } from '../../GemstoneNetCmd';
import { GemstoneModule } from '../../model/GemstoneModule';
import type { GemstoneVoData } from '../../model/GemstoneVoData';
import { type GemKind, gemLevel } from '../../model/gemRows';
import { MarGemstoneTransformTips } from '../../tips/MarGemstoneTransformTips';
import { ANY, type TransformCandidate } from '../candidates';
import { MarGemstoneChangeTypeWinH } from './MarGemstoneChangeTypeWin.h';

const CHOOSE_GEM = '请选择要置换的注解';
const TAKE_OFF = '该注解已穿戴，是否卸下进行转换??';
const LOWERS_STYLE = '本次操作将会降低感悟效果等级，是否确认卸下';

/** Changes one gem into another kind of the same level. */
@component('MarGemstoneChangeTypeWin')
export class MarGemstoneChangeTypeWin extends MarGemstoneChangeTypeWinH {
  private filter = { kindId: ANY, level: ANY };
  /** The gem that is chosen, never an inlaid one. */
  private chosen: TransformCandidate | undefined;
  private targetKind: GemKind | undefined;

  static override openUI(): void {
    if (GemstoneCompsiteMgr.ins.gemstoneTransform().length > 0) super.openUI();
    else App.tips.toast('没有可进行置换的注解');
  }

  override onInit(): void {
    this.list.renderHandler = (item, index) => item.setData(this.list.getItem(index), this.chosen);
    this.list.selectHandler = (index) => this.pick(this.list.getItem(index));
  }

  override regView(): void {
    this.regViewFun(GemstoneModule.ins, GemstoneMsg.GEMSTONE_GET_OR_RECOVER, this.updateView);
  }

  override onShow(): void {
    const rules = GemstoneCompsiteMgr.ins;
    this.addClick(this.sureBtn, this.transform);
    this.addClick(this.changeBtn, this.chooseTarget);
    void this.currencyBox.Show(GemstoneValueConfigLO.GEMSTONE_TRANSFORM_CURRENCY);
    this.typeMenu.setMenu(rules.getTypeMenuInfo(), ({ key }) => this.setFilter({ kindId: Number(key) }));
    this.levelMenu.setMenu(rules.getLvMenuInfo(), ({ key }) => this.setFilter({ level: Number(key) }));
    this.setFilter({ kindId: ANY, level: ANY });
  }

  /** The chosen gem; none once it has been inlaid or used up. */
  private get gem(): GemstoneVoData | undefined {
    const gem = GemstoneModule.ins.stock.gemstoneVoToOnlyId(this.chosen?.onlyId);
    return gem && (this.chosen?.index ?? 0) < gem.residueCount ? gem : undefined;
  }

  private setFilter(filter: Partial<typeof this.filter>): void {
    this.filter = { ...this.filter, ...filter };
    this.updateView();
    this.list.scrollToTop(null);
  }

  private updateView(): void {
    const rules = GemstoneCompsiteMgr.ins;
    const candidates = rules.gemstoneTransform(this.filter.kindId, this.filter.level);
    if (!this.gem) {
      const first = candidates[0] ?? rules.gemstoneTransform()[0];
      this.chosen = first?.marOnlyId === undefined ? first : undefined;
    }
    this.list.array = candidates;
    this.updateData();
  }

  private updateData(): void {
    const { gem } = this;
    const rules = GemstoneCompsiteMgr.ins;
    if (!gem || this.targetKind?.id === gem.baseId) this.targetKind = undefined;
    const target = gem && this.targetKind && gemLevel(this.targetKind.id, gem.level);
    this.selectItem.visible = !!gem;
    this.selectEmptyBox.visible = !gem;
    this.selectItem.setData(rules.gemstoneParser(gem?.levelLo));
    this.selectItem.showName(true);
    this.changeItem.visible = !!target;
    this.changeBox.visible = !target;
    this.changeItem.setData(rules.gemstoneParser(target));
    this.changeItem.showName(true);
    this.descTF.text = `${GemstoneTransformConfigLO.getAll()[0]?.id}级以上注解可转换成同等级其他注解`;
    this.costBox.setCosts(gem && GemstoneTransformConfigLO.get(gem.level)?.costItems);
  }

  private pick(candidate: TransformCandidate): void {
    const { onlyId, index: slot, marOnlyId: cardId } = candidate;
    if (cardId === undefined) {
      this.choose(candidate);
      return;
    }
    const lowers = GemstoneModule.ins.checkIsNeedResetStyleOrLowerLv(cardId, slot);
    ConfirmWin.openUIView(lowers ? TAKE_OFF + LOWERS_STYLE : TAKE_OFF, () =>
      GemstoneNetCmd.ins.unload(cardId, slot, () => this.choose({ onlyId, index: 0 })),
    );
  }

  private choose(candidate: TransformCandidate | undefined): void {
    this.chosen = candidate;
    if (this.isValid) this.updateView();
  }

  private chooseTarget(): void {
    const { gem } = this;
    if (!gem) {
      App.tips.toast(CHOOSE_GEM);
      return;
    }
    void TipsMgr.show(this.changeBtn, MarGemstoneTransformTips, gem.onlyId, (kind: GemKind) => {
      this.targetKind = kind;
      this.updateData();
    });
  }

  private transform(): void {
    // The gem that is coming off its slot is meant, and not the one still in view.
    if (GemstoneNetCmd.ins.isInlaying) return;
    const { gem, targetKind, chosen } = this;
    // The player may have gone on to another gem by then.
    const startOver = () => this.chosen === chosen && this.choose(undefined);
    if (!targetKind) App.tips.toast('请选择置换类型');
    else if (!gem) {
      App.tips.toast(CHOOSE_GEM);
      this.updateView();
    } else if (GemstoneTransformConfigLO.get(gem.level)?.costItems?.isEnough(true) !== false) {
      GemstoneNetCmd.ins.gemstoneTransform(gem.id, targetKind.id, 1, startOver);
    }
  }
}
