import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClaimState } from '#model/claim/ClaimState';
import { milestoneBar } from '#model/claim/pieces';
import { AnsweringAchievementConfigLO } from '#tables/quiz/AnsweringAchievementConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, label, scroll, title } from '#ui/layout/pieces';
import { AnsweringModule } from '../AnsweringModule';
import { AnsweringNetCmd } from '../AnsweringNetCmd';
import { AchievementState } from '../AnsweringState';

const CLAIM_STATES = {
  [AchievementState.UNREACHED]: ClaimState.UNREACHED,
  [AchievementState.REACHED]: ClaimState.CLAIMABLE,
  [AchievementState.DRAWN]: ClaimState.CLAIMED,
};

const AnsweringAccItemH = bind(
  CBaseView,
  {
    countBox: column(
      { w: 96, gap: 0 },
      {
        accTF: title('', { w: 96, size: 56, color: Look.cinnabar }),
        hintTF: label('今日已答', { size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    proPanel: scroll({ horizontal: true, w: 456, h: 168 }, { accBox: milestoneBar({ w: 456, fill: false }) }),
  },
  { flow: 'row', gap: 8, w: 560, h: 168 },
);

/** How many questions were answered today, and the rewards for that. */
@component('AnsweringAccItem')
export class AnsweringAccItem extends AnsweringAccItemH {
  setData(): void {
    const model = AnsweringModule.ins;
    const milestones = AnsweringAchievementConfigLO.getAll().map(({ id, rewards }) => {
      const state = model.getAchState(id);
      const prize = rewards?.item1st && {
        reward: rewards.item1st,
        state: CLAIM_STATES[state],
        onClaim: () => AnsweringNetCmd.ins.drawAchievement([id]),
        onPreview: () => App.tips.toast(state === AchievementState.DRAWN ? '已领取' : '未达成'),
      };
      return { threshold: id, text: `答${id}题`, prize };
    });
    this.accTF.text = `${model.totalAnsweringNum}`;
    this.accBox.show(model.totalAnsweringNum, milestones);
    this.proPanel.scrollToPercentHorizontal(Math.min(1, this.accBox.trackBar.progress));
  }
}
