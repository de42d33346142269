import { component } from '#engine/scene/ClassRegistry';
import { TeamDungeonValueConfigLO } from '#tables/bounty/TeamDungeonValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, label, row } from '#ui/layout/pieces';
import { TeamDungeonModule } from '../TeamDungeonModule';
import { TeamDungeonMsg } from '../TeamDungeonMsg';

const MISSING = '#ff9a8a';

const BountyTimesH = bind(
  CBaseView,
  {
    plateBox: backed(
      row({ w: 560, h: 48, gap: 48 }, { attackTimesTF: label('', { w: 208 }), assistTimesTF: label('', { w: 208 }) }),
      LookPicture.plate,
    ),
  },
  { w: 560, h: 48 },
);

/** What the player has left: attempts, and battles in which they only help. */
@component('BountyTimes')
export class BountyTimes extends BountyTimesH {
  override regView(): void {
    this.regViewFun(TeamDungeonModule.ins, TeamDungeonMsg.CHANGE, this.draw);
  }

  override onShow(): void {
    this.draw();
  }

  private draw(): void {
    const { remainChallengeTimes, remainHelpTimes } = TeamDungeonModule.ins;
    const { BATTLE_TIMES_LIMIT, HELP_TIMES } = TeamDungeonValueConfigLO;
    this.attackTimesTF.text = `悬赏次数 ${remainChallengeTimes}/${BATTLE_TIMES_LIMIT}`;
    this.attackTimesTF.fontColor = remainChallengeTimes > 0 ? Look.paper : MISSING;
    this.assistTimesTF.text = `协助次数 ${remainHelpTimes}/${HELP_TIMES}`;
    this.assistTimesTF.fontColor = remainHelpTimes > 0 ? Look.paper : MISSING;
  }
}
