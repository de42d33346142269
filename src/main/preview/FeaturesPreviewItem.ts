import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { FeaturesPreviewItemH } from './FeaturesPreviewItem.h';
import { FeaturesPreviewModule, type PreviewRow } from './FeaturesPreviewModule';
import { FeaturesPreviewNetCmd } from './FeaturesPreviewNetCmd';
import { PreviewState } from './PreviewState';

/** A feature that opens later, with its gift. */
@component('FeaturesPreviewItem')
export class FeaturesPreviewItem extends FeaturesPreviewItemH {
  private previewId = 0;

  override onInit(): void {
    this.addClick(this.drawBtn, this.draw);
  }

  setData(row: PreviewRow): void {
    const state = FeaturesPreviewModule.ins.drawState(row.id);
    this.previewId = row.id;
    this.iconImg.skin = row.icon;
    this.nameTF.text = row.name;
    this.descTF.text = row.desc;
    this.rewardBox.array = row.rewards?.parserList;
    this.lockTF.text = state === PreviewState.LOCKED ? ConditionMgr.conditionDesc(row.conditionId) : '';
    this.drawBtn.visible = state === PreviewState.DRAWABLE;
    this.drawnImg.visible = state === PreviewState.DRAWN;
  }

  private draw(): void {
    const id = this.previewId;
    if (FeaturesPreviewModule.ins.drawState(id) === PreviewState.DRAWABLE) FeaturesPreviewNetCmd.ins.drawReward(id);
  }
}
