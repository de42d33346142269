import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { TeamDungeonModule } from './TeamDungeonModule';

const TO_TEAMS = ['JIANGHU_ORDER', 'JiangHuOrderMainView/goBtn'] as const;
const TO_TEAM = [...TO_TEAMS, 'createTeamBtn', 'TeamCreateNameWin/sureBtn'] as const;

export const hints: Hints = {
  journeys: [journey(...TO_TEAM, 'attackBtn', 'ConfirmWin/独自挑战')],
  windows: {
    BountyResultScene: journey(...TO_TEAM, 'attackBtn', 'ConfirmWin/独自挑战'),
    JiangHuOrderApplyWin: journey(...TO_TEAM, 'applyBtn'),
    JiangHuOrderAssistWin: journey(...TO_TEAM, 'assistBtn'),
    JiangHuReadyWin: journey(...TO_TEAM, askUnready),
    JiangHuTeamScene: journey(...TO_TEAMS),
    TeamDungeonInviteChannelView: journey(...TO_TEAM, 'inviteBtn'),
    TeamCreateNameWin: journey(...TO_TEAMS, 'createTeamBtn'),
  },
  holdings: () => ({ bounties: TeamDungeonModule.ins.info }),
};

/** Another captain calls while the player isn't ready, as happens between two battles. */
function askUnready(): void {
  const { team } = TeamDungeonModule.ins;
  if (team) Object.assign(team.vo, { captainId: 0, readyIds: [] });
  TeamDungeonModule.ins.onPushNotifyMemberReady();
}
