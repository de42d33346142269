import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsZhaoshiMgr } from '#features/martialArts/moves/MartialArtsZhaoshiMgr';
import type { MoveSlotRow } from '#features/martialArts/moves/moveRows';
import { followMoves } from '#features/martialArts/moves/view/followMoves';
import { MartialArtsZhaoshiEnterItem } from '#features/martialArts/moves/view/MartialArtsZhaoshiEnterItem';
import { noSlotsText } from '#features/martialArts/moves/view/MoveSlots';
import { drawFace, lookOfKind } from '#features/martialArts/view/cell/cardFace';
import {
  cardSheet,
  drawSheet,
  SHEET_SIZE,
  sheetCaption,
  sheetValue,
  stepButtons,
} from '#features/martialArts/view/cell/cardSheet';
import { MartialArtsUpgradAttrItem } from '#features/martialArts/view/cell/MartialArtsUpgradAttrItem';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { DharmaValueConfigLO } from '#tables/bodhidharmaTrial/DharmaValueConfigLO';
import { MartialArtsZhaoShiSlotConfigLO } from '#tables/martialArts/MartialArtsZhaoShiSlotConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, label, repeat, richText, scroll, title } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { DharmaModule } from '../../DharmaModule';
import { DharmaMsg } from '../../DharmaMsg';
import type { DharmaMartialArtsVoData } from '../DharmaMartialArtsVoData';
import { BodbidharmaTrailZhaoshiSelectWin, BodbidharmaTrailZhaoshiWin } from './lentMoveWindows';

const WIDTH = 576;
/** Heights of the lines that only lent cards have, in place of cooldown and inner force. */
const [STAGE_Y, RATE_Y, TAG_Y] = [0, -36, -76];

const BodbidharmaTrailMarDetailSceneH = bind(CBaseWin, {
  titleTF: title('借来的功法'),
  sheetBox: box(
    { w: WIDTH, h: SHEET_SIZE.h },
    {
      ...cardSheet(WIDTH),
      stageTitleTF: sheetCaption('境界:', STAGE_Y),
      stageTF: sheetValue(STAGE_Y),
      rateTitleTF: sheetCaption('几率:', RATE_Y),
      rateTF: sheetValue(RATE_Y),
      tagTitleTF: sheetCaption('定位:', TAG_Y),
      ...stepButtons(WIDTH / 2 - 24),
    },
  ),
  attrGround: backed(
    box(
      { w: WIDTH, h: 152 },
      {
        attrBox: repeat(() => MartialArtsUpgradAttrItem, {
          flow: 'grid',
          x: 0,
          y: 0,
          w: 528,
          h: 120,
          columns: 2,
          gap: 0,
        }),
      },
    ),
    LookPicture.card,
  ),
  movesBox: box(
    { w: WIDTH, h: 136 },
    {
      zhaoshiBox: repeat(() => MartialArtsZhaoshiEnterItem, { flow: 'row', x: -56, y: 0, w: 464, h: 128, gap: 12 }),
      lotteryBtn: button('领悟', { x: 228, y: 14, w: 112, h: 72, size: 24 }),
      conditionTF: label('', { x: 0, y: 0, color: Look.fadedInk }),
    },
  ),
  panel: scroll({ h: 128, live: true }, { descHtml: richText('', { w: 528 }) }),
});

/** A lent martial art: what it can do, and the player's moves that it wears. */
@component('BodbidharmaTrailMarDetailScene')
export class BodbidharmaTrailMarDetailScene extends BodbidharmaTrailMarDetailSceneH {
  private onlyId = 0;

  override regView(): void {
    // A new day lends other cards.
    this.regViewFun(DharmaModule.ins, DharmaMsg.DHARMA_MARTIAL_UPDATE, this.updateView);
    this.regViewFun(DharmaModule.ins.lentMoves, DharmaMsg.DHARMA_ZHAOSHI_WEAR_TAKEOFF, this.updateView);
    followMoves(this, this.updateView);
  }

  override onInit(): void {
    this.levelTitleTF.text = '等级:';
    this.typeTitleTF.text = '类型:';
    this.tagBox.pos(160, TAG_Y);
    for (const line of [this.cdTitleTF, this.cdTF, this.costMpTitleTF, this.costMpTF]) line.visible = false;
  }

  override onShow(): void {
    this.addClick(this.lotteryBtn, () => {
      this.closeSelf();
      MainUIMgr.ins.openFun(UiId.ZHAOSHI_MODULE_LOTTERY);
    });
    this.addClick(this.preBtn, () => this.step(-1));
    this.addClick(this.nextBtn, () => this.step(1));
  }

  /** Opened without a card it shows the first. */
  override onRefresh(onlyId?: unknown): void {
    this.onlyId = openSelector(onlyId, DharmaModule.ins.lent.getMartialArtsVos()[0]?.onlyId ?? 0);
    this.panel.scrollToTop();
    this.updateView();
  }

  private get card(): DharmaMartialArtsVoData | undefined {
    return DharmaModule.ins.lent.cardOf(this.onlyId);
  }

  private updateView(): void {
    const { card } = this;
    if (!card) {
      this.closeSelf();
      return;
    }
    const { lent } = DharmaModule.ins;
    const { fight, baseAttrs } = card.roleShowAttrs();
    drawFace(this, lookOfKind(card.baseLo, card.qualityLo));
    drawSheet(this, card);
    this.levelTF.text = `${card.level}/${card.level}`;
    this.stageTF.text = `${card.stage}阶`;
    this.rateTF.text = card.skill?.odd ?? '';
    this.rateTitleTF.visible = !!this.rateTF.text;
    this.fightTF.text = StringUtil.num2Wan8(fight);
    this.preBtn.visible = !!lent.neighbourOf(card, -1);
    this.nextBtn.visible = !!lent.neighbourOf(card, 1);
    const { skillValues } = card;
    this.attrBox.show([...skillValues.map(() => ({})), ...baseAttrs], (item, _attr, index) =>
      item.show(...(skillValues[index] ?? [])),
    );
    this.descHtml.text = `<color=#37547B>功法技能：</color>${card.showSkillDesc() || '暂无技能'}`;
    this.showMoves(card);
  }

  private showMoves(card: DharmaMartialArtsVoData): void {
    const { lentMoves } = DharmaModule.ins;
    const fits = MartialArtsZhaoshiMgr.ins.checkIsShowZhaoshi(card.battleType);
    const isShown = fits && lentMoves.isOpenXinFa;
    this.conditionTF.text = isShown
      ? ''
      : noSlotsText(lentMoves.isOpenXinFa, DharmaValueConfigLO.ZHAOSHI_WEAR_CONDITIONID);
    this.lotteryBtn.visible = isShown && MainUIMgr.ins.checkFun(UiId.ZHAOSHI_MODULE_LOTTERY);
    const worn = lentMoves.getZhaoShiIds(card);
    this.zhaoshiBox.show(isShown ? MartialArtsZhaoShiSlotConfigLO.getAll() : [], (item, _slot: MoveSlotRow, index) =>
      item.setDharmaData(worn[index], card.star, (baseId) => this.openSlot(baseId)),
    );
  }

  private openSlot(baseId: number | undefined): void {
    const move = MartialArtsZhaoshiMgr.ins.zhaoshiVo(baseId);
    if (move) BodbidharmaTrailZhaoshiWin.openUI(move);
    else BodbidharmaTrailZhaoshiSelectWin.openUI(this.onlyId);
  }

  private step(direction: 1 | -1): void {
    const neighbour = this.card && DharmaModule.ins.lent.neighbourOf(this.card, direction);
    if (neighbour) this.onRefresh(neighbour.onlyId);
  }
}
