import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { countdown, label, title } from '#ui/layout/pieces';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsTrialModule, type TrialBoss } from './CorpsTrialModule';
import { CorpsTrialMsg } from './CorpsTrialMsg';

const CorpsTrialKillRewardWinH = bind(
  CBaseWin,
  {
    titleTF: title('击杀奖励'),
    hintTF: label('首领越早倒下，全帮所得越丰厚', { color: Look.fadedInk }),
    rewardBox: rewardRow({ h: 144 }),
    timeTF: countdown('倒计时：$1', { color: Look.cinnabar }),
  },
  { gap: 24 },
);

/** What everybody gets if the boss falls now. */
@component('CorpsTrialKillRewardWin')
export class CorpsTrialKillRewardWin extends CorpsTrialKillRewardWinH {
  private boss: TrialBoss | undefined;

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(CorpsTrialModule.ins, CorpsTrialMsg.LEVEL_UPDATE, this.followGuild);
  }

  override onShow(boss: TrialBoss): void {
    this.boss = boss;
    this.draw();
  }

  /** Nothing can be won of a boss that has fallen. */
  private followGuild(): void {
    if (this.boss && this.boss.id < CorpsTrialModule.ins.curLevel) this.closeSelf();
    else this.draw();
  }

  private draw(): void {
    const { id = 0 } = this.boss ?? {};
    this.rewardBox.array = CorpsTrialModule.ins.limieTimeKillLo(id).now?.rewards?.list;
    this.timeTF.set(CorpsTrialModule.ins.tierEndOf(id), () => this.draw());
  }
}
