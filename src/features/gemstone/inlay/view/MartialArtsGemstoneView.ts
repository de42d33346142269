import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsSelectMgr } from '#features/martialArts/growth/MartialArtsSelectMgr';
import { MartialArtsMsg } from '#features/martialArts/MartialArtsMsg';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { GemstoneInlayConfigLO } from '#tables/gemstone/GemstoneInlayConfigLO';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsGemstoneUpWin } from '../../compose/view/MartialArtsGemstoneUpWin';
import { GemstoneMsg } from '../../GemstoneMsg';
import { GemstoneNetCmd } from '../../GemstoneNetCmd';
import { GemstoneModule } from '../../model/GemstoneModule';
import { firstStyleLevel, type StyleLevel, type StyleType } from '../../model/gemRows';
import { StyleState } from '../../model/StyleState';
import { truncateWithTags } from '../../style/truncateWithTags';
import { MartialArtsStyleUpgradWin } from '../../style/view/MartialArtsStyleUpgradWin';
import { MartialArtsStyleDetailTips } from '../../tips/MartialArtsStyleDetailTips';
import { MartialArtsGemstoneViewH } from './MartialArtsGemstoneView.h';

const DESCRIPTION_SIGNS = 83;

/** The button of the style's level. In the other states there is none. */
const LEVEL_BUTTON: Partial<Record<StyleState, { text: string; isGray: boolean }>> = {
  [StyleState.CAN_ACTIVATE]: { text: '激活', isGray: false },
  [StyleState.LOWERED]: { text: '升级', isGray: true },
  [StyleState.CAN_RAISE]: { text: '升级', isGray: false },
  [StyleState.FULL]: { text: '满级', isGray: true },
};

/** The tab on which the selected card chooses a style, and then wears its gems. */
@component('MartialArtsGemstoneView')
export class MartialArtsGemstoneView extends MartialArtsGemstoneViewH {
  /** The style that the player looks at while the card has none. */
  private previewId: number | undefined;

  override regView(): void {
    this.regViewFun(MartialArtsSelectMgr.ins, MartialArtsMsg.MARTIAL_ARTS_SELECT_CHANGE, this.onUpdate);
    this.regViewFun(GemstoneModule.ins, Object.values(GemstoneMsg), this.onUpdate);
    // A new level may open a slot.
    followLevel(this, this.onUpdate);
    followOwned(this, this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.upBtn, () => MartialArtsGemstoneUpWin.openUI(this.card?.selectStyleLo()));
    this.addClick(this.detailBtn, this.showDetail);
    this.addClick(this.selectBtn, this.select);
    this.addClick(this.resetBtn, this.askToResetStyle);
    this.addClick(this.styleUpBtn, () => this.card && MartialArtsStyleUpgradWin.openUI(this.card.onlyId));
  }

  onUpdate(): void {
    const { card, style } = this;
    if (!card || !style) return;
    const isChoosing = GemstoneModule.ins.IsCanSelectStyle(card.onlyId);
    this.styleList.visible = this.selectBtn.visible = isChoosing;
    this.itemList.visible = this.resetBtn.visible = !isChoosing;
    this.bgImg.skin = style.bgIcon;
    this.styleDiImg.skin = style.styleDiIcon;
    this.styleImg.skin = this.styleIconImg.skin = style.icon;
    this.styleIconDiImg.skin = style.kIcon;
    this.styleNameTF.text = style.name;
    if (isChoosing) this.updateSelect(style);
    else this.updateWear(card.onlyId, style);
  }

  getSelectStyleBtn() {
    return this.card?.isNoActiveStyle() ? this.selectBtn : undefined;
  }

  getSlotBtn() {
    return this.card?.selectStyleLo() && this.itemList.items[0];
  }

  private get card(): MartialArtsVoData | undefined {
    return MartialArtsSelectMgr.ins.selectMartialArtsVo();
  }

  private get style(): StyleType | undefined {
    const styles = GemstoneStyleTypeConfigLO.getAll();
    return this.card?.selectStyleLo() ?? styles.find(({ id }) => id === this.previewId) ?? styles[0];
  }

  private updateSelect(shown: StyleType): void {
    this.styleList.show(GemstoneStyleTypeConfigLO.getAll(), (item, style) =>
      item.setData(style, style === shown, () => {
        this.previewId = style.id;
        this.onUpdate();
      }),
    );
    this.styleUpBtn.visible = false;
    this.showLevel(firstStyleLevel(shown.id));
  }

  private updateWear(cardId: number, style: StyleType): void {
    const model = GemstoneModule.ins;
    const button = LEVEL_BUTTON[model.gemstoneStyleState(cardId)];
    this.itemList.show(GemstoneInlayConfigLO.getAll(), (item, slot) => item.setData(cardId, slot));
    this.showLevel(button && (model.marStyleLO(cardId) ?? firstStyleLevel(style.id)));
    this.styleUpBtn.visible = !!button;
    if (!button) return;
    this.styleUpBtn.text = button.text;
    this.styleUpBtn.gray = button.isGray;
    this.redImg.visible = model.gemstoneStyleRed(cardId);
  }

  /** Without a level it says what unlocks one. */
  private showLevel(level: StyleLevel | undefined): void {
    this.styleContentBox.visible = !!level;
    this.styleUnlockTF.visible = !level;
    this.styleUnlockTF.text = `镶嵌三份同类型注解且总等级≥${GemstoneModule.ins.styleMinUnlockLv()}级解锁`;
    if (!level) return;
    this.styleLvTF.text = `${level.level}级`;
    this.descHtml.text = truncateWithTags(level.desc, DESCRIPTION_SIGNS);
  }

  private showDetail(): void {
    const { card, style } = this;
    if (card && style) void TipsMgr.show(this.detailBtn, MartialArtsStyleDetailTips, card.onlyId, style.id);
  }

  private select(): void {
    const { card, style } = this;
    if (card?.isNoActiveStyle() && style) GemstoneNetCmd.ins.selectStyle(card.onlyId, style.id);
  }

  private askToResetStyle(): void {
    const cardId = this.card?.onlyId;
    if (cardId === undefined) return;
    ConfirmWin.openUIView('是否卸下所有注解，重新选择流派', () => GemstoneNetCmd.ins.styleReset(cardId));
  }
}
