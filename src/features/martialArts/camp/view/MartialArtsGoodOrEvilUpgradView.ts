import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CostList } from '#model/cell/CostList';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, label, redDot, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsCampConfig } from '../../model/rows/MartialArtsCampConfig';
import { MartialArtsGoodOrEvilDetailView } from '../tips/MartialArtsGoodOrEvilDetailView';
import { campPanel, drawCampPanel, levelTitle, PANEL_SIZE } from './campPanel';

const MartialArtsGoodOrEvilUpgradViewH = bind(
  CBaseView,
  {
    ...campPanel(),
    skillTF: label('', { x: -288, y: 24, w: 576, wrap: true, align: 'left' }),
    upgradBox: box(
      { x: 0, y: -92, w: 560, h: 128 },
      {
        costBox: view(() => CostList, { x: 0, y: 44 }),
        conditionTF: label('', { x: 116, y: -20, size: TypeSize.small, color: Look.cinnabar, align: 'left' }),
        sureBtn: button('晋升', { x: 0, y: -20, main: true }, { redImg: redDot({ x: 94, y: 32 }) }),
      },
    ),
    limitTF: label('已臻化境', { x: 0, y: -104, size: 28, color: Look.fadedInk }),
  },
  PANEL_SIZE,
);

/** The panel on which a camp is chosen and raised. */
@component('MartialArtsGoodOrEvilUpgradView')
export class MartialArtsGoodOrEvilUpgradView extends MartialArtsGoodOrEvilUpgradViewH {
  onChosen: ((onlyId: number) => void) | undefined;
  private onlyId: number | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.raise);
    this.addClick(
      this.moreBtn,
      () => this.onlyId && TipsMgr.show(this.moreBtn, MartialArtsGoodOrEvilDetailView, this.onlyId),
    );
  }

  setData({ onlyId, campVo }: MartialArtsVoData, camp: MartialArtsCampConfig): void {
    const shown = campVo.campShowLvLo();
    const next = campVo.nextCampLvLo();
    this.onlyId = onlyId;
    this.bgImg.skin = camp.detailSkillBgIcon;
    this.nameTF.text = levelTitle(camp.name, campVo.level, shown);
    drawCampPanel(this, camp, shown);
    this.skillTF.text = campVo.skillDesc(shown);
    this.skillTF.fontColor = camp.skillColor;
    this.limitTF.visible = !next;
    this.upgradBox.visible = !!next;
    this.costBox.setCosts(next?.costItems);
    this.sureBtn.text = campVo.campLvLo() ? '晋升' : '激活';
    this.sureBtn.gray = !campVo.isCanUpgrad();
    this.conditionTF.text = campVo.isCanUpgrad() ? '' : `各项需修至${next?.level}级`;
    this.redImg.visible = campVo.upgradRed();
  }

  @ClickInterval(500)
  private raise(): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(this.onlyId);
    if (!card) return;
    const { onlyId, campVo } = card;
    if (!campVo.isCanUpgrad()) App.tips.toast('升级条件未满足');
    else if (campVo.nextCampLvLo()?.costItems?.isEnough(true) === false) return;
    else if (campVo.campLvLo()) MartialArtsNetCmd.ins.campLevelUp(onlyId);
    else MartialArtsNetCmd.ins.campChoose(onlyId, campVo.baseId, () => this.onChosen?.(onlyId));
  }
}
