import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import type { ClaimState } from '#model/claim/ClaimState';
import { TaskRow } from '#model/claim/TaskRow';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { DharmaModule } from '../DharmaModule';
import { DharmaMsg } from '../DharmaMsg';
import { DharmaNetCmd } from '../DharmaNetCmd';
import type { Wave } from '../waves';
import { BodbidHarmaTralAchWin } from './BodbidHarmaTralAchWin';

const BodbidharmaTrailAchListViewH = bind(CBaseView, { achievementList: list(() => TaskRow) }, { w: 560, h: 800 });

/** The rewards for the first victory over each wave. One tap claims all that wait. */
@component('BodbidharmaTrailAchListView')
export class BodbidharmaTrailAchListView extends BodbidharmaTrailAchListViewH {
  override regView(): void {
    this.regViewFun(DharmaModule.ins, [DharmaMsg.DHARMA_DRAW, DharmaMsg.DHARMA_ATTACK_END], this.updateView);
  }

  onUpdate(): void {
    this.updateView();
    this.achievementList.scrollTo(0);
  }

  /** For guides: what the first row offers, a claim or the way to the trial. */
  getClaimableItemBtn(): Button | undefined {
    const row = itemInSight(this.achievementList, 0)?.getComponent(TaskRow);
    return [row?.drawBtn, row?.goBtn].find((button) => button?.visible);
  }

  private updateView(): void {
    this.achievementList.array = DharmaModule.ins.wavesByClaim.map(rowOf);
  }
}

function rowOf([wave, state]: [Wave, ClaimState]) {
  return {
    text: `${wave.id}波`,
    progress: DharmaModule.ins.historyWave,
    total: wave.id,
    rewards: wave.passRewards?.list,
    state,
    onClaim: claim,
    onGo: toTrial,
  };
}

/** Closes the window first, since it may lie over the trial's own scene. */
function toTrial(): void {
  GuideTaskModel.ins.submitTask();
  BodbidHarmaTralAchWin.closeUI();
  MainUIMgr.ins.openFun(UiId.BODBIDHARMA_TRAIL);
}

function claim(): void {
  GuideTaskModel.ins.submitTask();
  DharmaNetCmd.ins.drawWareReward();
}
