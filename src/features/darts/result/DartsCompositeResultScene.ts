import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, column, spine, title, view } from '#ui/layout/pieces';
import { DartsHelper } from '../DartsHelper';
import { MIDDLE } from '../view/pieces';
import { goOnHint, resultTitle, ShadedScene } from './ShadedScene';

const DartsCompositeResultSceneH = bind(ShadedScene, {
  contentBox: column(
    { wcenterX: 0, wcenterY: 0, gap: 32 },
    {
      titleTF: resultTitle('合成成功'),
      stageBox: box(
        { w: 640, h: 360 },
        {
          haloSpine: spine('anqi_guanghuan', { ...MIDDLE, scale: 1.3 }),
          rewardCell: view(() => RewardCell, { ...MIDDLE, scale: 1.6 }),
        },
      ),
      nameTF: title('', { size: 44, stroke: Look.ink }),
      hintTF: goOnHint(),
    },
  ),
});

/** What a combination has made. */
@component('DartsCompositeResultScene')
export class DartsCompositeResultScene extends DartsCompositeResultSceneH {
  override onRefresh(rewards: readonly RewardRecord[]): void {
    this.rewardCell.setData(RewardModel.ins.mergeReward(rewards)[0]);
    const made = this.rewardCell.rewardParser;
    this.nameTF.text = made?.getName() ?? '';
    this.haloSpine.playAni(DartsHelper.getSpineUrl(made?.quality ?? 0), true);
  }
}
