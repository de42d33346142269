import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { gainSheet } from '#model/quality/growthPieces';
import { QualityUtil } from '#model/quality/QualityUtil';
import { qualityStage, stagePicture } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, image, label, list, redDot, repeat, row, spine, title } from '#ui/layout/pieces';
import { DartsHelper } from '../DartsHelper';
import { DartsModule } from '../DartsModule';
import { DartsMsg } from '../DartsMsg';
import { DartsNetCmd } from '../DartsNetCmd';
import { DartsStateMgr } from '../DartsStateMgr';
import { DartsCompositeResultScene } from '../result/DartsCompositeResultScene';
import type { DartsRow } from '../rows';
import { followDarts } from '../view/actions';
import { DartsCompositeItem } from './DartsCompositeItem';
import { DartsCompositeSlotItem } from './DartsCompositeSlotItem';

/** Shown while no quality is chosen. */
const USUAL_PLACES = 3;
const RESULT_Y = 88;

const DartsCompositeViewH = bind(
  CBaseView,
  {
    stageBox: qualityStage(
      { w: 640, h: 432 },
      {
        haloSpine: spine('anqi_guanghuan', { x: 0, y: RESULT_Y, scale: 0.7, play: 'jin', loop: true }),
        resultImg: image('', { x: 0, y: RESULT_Y, w: 128, h: 128 }),
        riddleTF: title('?', { x: 0, y: RESULT_Y, size: 72, stroke: Look.ink }),
        rateTF: label('', { x: 0, y: -40, size: TypeSize.large, bold: true, ...ON_PICTURE }),
        slotItemList: repeat(() => DartsCompositeSlotItem, { flow: 'row', x: 0, y: -136, gap: 12 }),
      },
    ),
    sheetBox: gainSheet({
      hintTF: title('满级溢出的碎片', { size: TypeSize.large, color: Look.ink }),
      itemList: list(() => DartsCompositeItem, {
        grid: true,
        gap: 0,
        empty: '提示\n满级溢出的暗器碎片可进行合成',
      }),
    }),
    btnBox: row(
      { gap: 48 },
      {
        oneKeyBtn: button('一键放入', {}, { putRed: redDot() }),
        compositeBtn: button('合成', { w: 256, main: true }, { compositeRed: redDot() }),
      },
    ),
  },
  { w: 640, h: 976, gap: 12 },
);

/** The combining tab: spare fragments of one quality may become a weapon of the next. */
@component('DartsCompositeView')
export class DartsCompositeView extends DartsCompositeViewH {
  private rows: DartsRow[] = [];

  override regView(): void {
    followDarts(this, this.updateView);
    this.regViewFun(DartsStateMgr.ins, DartsMsg.DARTS_SYNTHESIS_SELECT, this.updateView);
    this.regViewFun(DartsModule.ins, DartsMsg.DARTS_SYNTHESIS_CHANGE, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.oneKeyBtn, () => DartsStateMgr.ins.onOneKeyPutInComposite(this.rows));
    this.addClick(this.compositeBtn, this.combine);
  }

  onUpdate(): void {
    this.updateView();
    this.itemList.scrollTo(0);
  }

  onHideView(): void {
    DartsStateMgr.ins.ReleaseTempComposite();
  }

  private updateView(): void {
    if (!this.visible) return;
    const chosen = DartsStateMgr.ins.CompositeQuality;
    this.slotItemList.show(placeIndexes(), (item, index) => item.setData(index));
    this.rateTF.text = `成功率：${DartsHelper.wholePercent(chosen?.successRate ?? 0)}`;
    this.stageImg.skin = stagePicture(chosen ? chosen.id + 1 : 0);
    this.resultImg.visible = !!chosen;
    if (chosen) this.resultImg.skin = QualityUtil.getQualityUrl(chosen.id + 1);
    this.rows = DartsModule.ins
      .getCombinableLos()
      .filter(({ quality }) => !chosen || quality === chosen.id)
      .sort((a, b) => b.quality - a.quality);
    this.itemList.array = this.rows;
    const isFilled = placeIndexes().every((index) => DartsStateMgr.ins.GetComposite(index));
    this.compositeRed.visible = isFilled;
    this.putRed.visible = !isFilled && DartsModule.ins.combinableQualities().length > 0;
  }

  private combine(): void {
    const ids: number[] = [];
    for (const index of placeIndexes()) {
      const placed = DartsStateMgr.ins.GetComposite(index);
      if (!placed || !DartsModule.ins.HasQuality(placed.quality + 1)) {
        App.tips.toast(placed ? '请先激活下一品质的暗器' : '请先选择合成的暗器碎片');
        return;
      }
      ids.push(placed.id);
    }
    DartsNetCmd.ins.composite(ids, (rewards) => {
      DartsStateMgr.ins.ReleaseTempComposite();
      if (rewards.length > 0) DartsCompositeResultScene.openUI(rewards);
      else App.tips.toast('合成失败');
    });
  }
}

function placeIndexes(): number[] {
  return Array.from({ length: DartsStateMgr.ins.CompositeQuality?.num ?? USUAL_PLACES }, (_, index) => index);
}
