import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, image, label, redDot, title, view } from '#ui/layout/pieces';
import { lockSign, showLock } from '#ui/widgets/lock';
import type { DailyCopyVoData } from '../DailyCopyVoData';
import { CopiesSelectWin } from './CopiesSelectWin';

const CopiesItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 640, h: 240 }),
    titleTF: title('', { x: -288, y: 72, anchorX: 0, align: 'left', size: TypeSize.title, ...ON_PICTURE }),
    descTF: label('', { x: -288, y: 24, w: 400, anchorX: 0, align: 'left', ...ON_PICTURE }),
    rewardBox: view(() => RewardStrip, { x: -112, y: -56 }),
    costBox: view(() => CostItemComp, { x: 208, y: 24 }, { isPriceOnly: true }),
    goBtn: button('前往', { main: true, x: 208, y: -48, w: 176, h: 72 }, { redImg: redDot({ x: 84, y: 32 }) }),
    lockImg: lockSign({ x: 208, y: 40, w: 56, h: 64 }),
  },
  { w: 640, h: 240 },
);

/** What keeps a kind locked, in the words of the toast that a tap brings. */
const obstacleOf = (conditionId: string) =>
  ConditionSettingLO.get(conditionId)?.pop || ConditionMgr.conditionDesc(conditionId, ',');

/** One kind of daily copies. */
@component('CopiesItem')
export class CopiesItem extends CopiesItemH {
  declare dataSource: DailyCopyVoData;

  override onInit(): void {
    this.addClick(this.goBtn, () => {
      if (ConditionMgr.checkCondition(this.dataSource.lo.conditionId, true))
        CopiesSelectWin.openUI(this.dataSource.lo.id);
    });
  }

  getGoBtn(): Button {
    return this.goBtn;
  }

  setData(kind: DailyCopyVoData): void {
    const { lo, isUnlock } = kind;
    const hasVideo = kind.checkRed();
    this.titleTF.text = lo.name;
    this.bgImg.skin = lo.bgImg;
    showLock(this, !isUnlock);
    this.costBox.visible = this.rewardBox.visible = isUnlock;
    this.redImg.visible = hasVideo;
    this.descTF.text = isUnlock ? kind.getDesc() : obstacleOf(lo.conditionId);
    this.rewardBox.array = lo.viewReward?.list;
    if (lo.attackCost) this.costBox.setCost(lo.attackCost);
  }
}
