import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CostList } from '#model/cell/CostList';
import { MartialArtsCampAttrBaseConfigLO } from '#tables/martialArts/MartialArtsCampAttrBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CardPicks } from '../../growth/materials/CardPicks';
import { CardCostRow } from '../../growth/materials/view/CardCostRow';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsCampConfig } from '../../model/rows/MartialArtsCampConfig';
import { MartialArtsCampAttrDetailTips } from '../tips/MartialArtsCampAttrDetailTips';
import { campPanel, drawCampPanel, levelTitle, PANEL_SIZE } from './campPanel';

/** How far cards and button move apart when a step costs cards. */
const SPREAD = 144;

const MartialArtsGoodOrEvilAttrPanelH = bind(
  CBaseView,
  {
    ...campPanel(),
    backBtn: box({ x: 276, y: 132, w: 72, h: 72 }, { closeImg: image('', { x: 0, y: 0, w: 48, h: 48 }) }),
    descTF: label('', { x: -288, y: 40, color: Look.fadedInk, align: 'left' }),
    cardCosts: view(() => CardCostRow, { x: -SPREAD, y: -72 }),
    upgradBox: box(
      { x: 0, y: -92, w: 288, h: 128 },
      { costBox: view(() => CostList, { x: 0, y: 44 }), sureBtn: button('修炼', { x: 0, y: -20, main: true }) },
    ),
    doneTF: label('', { x: 0, y: -64, size: 28, color: Look.fadedInk }),
  },
  PANEL_SIZE,
);

/** The panel on which one attribute of a camp is raised, with items and cards. */
@component('MartialArtsGoodOrEvilAttrPanel')
export class MartialArtsGoodOrEvilAttrPanel extends MartialArtsGoodOrEvilAttrPanelH {
  onRaised: ((onlyId: number, attributeId: number) => void) | undefined;
  private attributeId = 0;
  private picks = new CardPicks();

  override onShow(): void {
    this.addClick(this.sureBtn, this.raise);
    this.addClick(this.moreBtn, () =>
      TipsMgr.show(this.moreBtn, MartialArtsCampAttrDetailTips, this.picks.ownerId, this.attributeId),
    );
  }

  setData({ onlyId, campVo }: MartialArtsVoData, camp: MartialArtsCampConfig, attributeId: number): void {
    if (onlyId !== this.picks.ownerId) this.picks = new CardPicks(onlyId);
    this.attributeId = attributeId;
    const attribute = MartialArtsCampAttrBaseConfigLO.get(attributeId);
    const shown = campVo.campShowAttrLo(attributeId);
    const step = campVo.isAttrCanUpgrad(attributeId) ? shown : undefined;
    const cards = campVo.activeMaCost(step);
    this.bgImg.skin = camp.detailAttrBgIcon;
    this.closeImg.skin = camp.closeIcon;
    this.nameTF.text = levelTitle(attribute?.name ?? '', campVo.campAttrLv(attributeId), shown);
    this.descTF.text = attribute?.desc ?? '';
    drawCampPanel(this, camp, shown);
    this.cardCosts.setData(cards, this.picks);
    this.costBox.setCosts(step?.costItems);
    this.upgradBox.visible = !!step;
    this.upgradBox.x = cards.length > 0 ? SPREAD : 0;
    this.doneTF.visible = !step;
    this.doneTF.text = campVo.isLvLimit() ? '已满级' : `${camp.name}${campVo.campLvLo() ? '晋升' : '激活'}后可继续修炼`;
  }

  /** Drops the cards that were picked to pay with. */
  resetData(): void {
    this.picks.clear();
  }

  @ClickInterval(500)
  private raise(): void {
    const { attributeId, picks } = this;
    const camp = MartialArtsModule.ins.martialArtsVoToOnlyId(picks.ownerId)?.campVo;
    const step = camp?.isAttrCanUpgrad(attributeId) && camp.campShowAttrLo(attributeId);
    if (!camp || !step || step.costItems?.isEnough(true) === false) return;
    const costIds = picks.paramsFor(camp.activeMaCost(step));
    if (!costIds) return;
    MartialArtsNetCmd.ins.campAttrActive(picks.ownerId, attributeId, costIds, () => {
      picks.clear();
      this.onRaised?.(picks.ownerId, attributeId);
    });
  }
}
