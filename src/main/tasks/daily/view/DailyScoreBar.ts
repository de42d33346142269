import { component } from '#engine/scene/ClassRegistry';
import { claimStateOf } from '#model/claim/ClaimState';
import type { Milestone } from '#model/claim/MilestoneMarker';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { DailyMgr } from '../DailyMgr';
import { DailyModule } from '../DailyModule';
import { type ScoreRewardData, ScoreRewardState } from '../ScoreRewardData';
import { DailyScoreBarH } from './DailyScoreBar.h';

/** The activity points and the rewards for them. A tap on a reward that can be drawn draws all of them. */
@component('DailyScoreBar')
export class DailyScoreBar extends DailyScoreBarH {
  override onInit(): void {
    this.spine.on(SpineEvent.COMPLETE, this, this.hideEffect);
  }

  upView(kind: string): void {
    const score = DailyMgr.ins.scoreOf(kind);
    this.hideEffect();
    this.scoreTF.text = `${score}`;
    this.rewardBar.show(
      score,
      DailyMgr.ins.stepsOf(kind).map((step) => milestoneOf(step, kind)),
    );
  }

  /** Plays an effect when the points have risen. */
  playEffect(): void {
    this.spine.visible = true;
    this.spine.playDefault();
  }

  private hideEffect(): void {
    this.spine.visible = false;
  }
}

function milestoneOf({ id, type, score, rewards }: ScoreRewardData, kind: string): Milestone {
  const reward = rewards?.parserList[0];
  if (!reward) return { threshold: score };
  const scoreState = DailyModule.ins.checkScoreState(type, id);
  const state = claimStateOf(scoreState === ScoreRewardState.DRAWABLE, scoreState === ScoreRewardState.DRAWN);
  return { threshold: score, prize: { reward, state, onClaim: () => DailyMgr.ins.drawAllScoreReward(kind) } };
}
