import { BaseBattleResultConfig } from '#battle/view/results/BaseBattleResultConfig';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { type BountyFight, TeamDungeonModule } from './TeamDungeonModule';
import { BountyResultScene } from './view/BountyResultScene';
import { JiangHuTeamScene } from './view/JiangHuTeamScene';

/** When the captain has seen the end of a battle, the others' replays end too. */
export class JiangHuOrderBattleResultConfig extends BaseBattleResultConfig {
  constructor() {
    super(JiangHuTeamScene);
  }

  /** Closing the result leads on to the roll for the extra reward. */
  override get leadsOn(): boolean {
    const { rollFight } = TeamDungeonModule.ins;
    return !!rollFight && rollFight === this.aditionData;
  }

  override getRewardList() {
    const { result } = (this.aditionData as BountyFight | undefined) ?? {};
    return [...(result?.dropRewards ?? []), ...(result?.helpRewards ?? [])];
  }

  protected override openResult(): void {
    const { team, teamType } = TeamDungeonModule.ins;
    BountyResultScene.openUI(this);
    if (team?.isCaptain) TeamNetCmd.ins.netPlayFinish(teamType);
  }
}
