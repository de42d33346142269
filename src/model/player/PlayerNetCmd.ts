import { PushNetCmd, SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';
import { lateView } from '../openView';
import { RewardModel } from '../reward/RewardModel';
import { RewardWriteMode } from '../reward/RewardWriteMode';
import type { OtherPlayerInfo } from './OtherPlayerInfo';
import { PlayerFacade } from './PlayerFacade';
import { PlayerMsg } from './PlayerMsg';
import type { PlayerRecord } from './PlayerRecord';

const player = () => ModuleMgr.find('PlayerModule');

/** Sends what the player changes about themselves. */
@SingletonM
export class PlayerNetCmd extends PlayerFacade {
  declare static readonly ins: PlayerNetCmd;

  changeIcon(configId: number): void {
    this.netChangeIcon(configId, () => wear({ icon: configId }));
  }

  changeIconOutline(configId: number): void {
    this.netChangeIconOutline(configId, () => wear({ iconOutLine: configId }));
  }

  changeChatBubble(configId: number): void {
    this.netChangeChatBubble(configId, () => wear({ chatBubble: configId }));
  }

  useTitle(configId: number): void {
    this.netUseTitle(configId, () => wear({ title: configId }));
  }

  takeoffTitle(): void {
    this.netTakeoffTitle();
  }

  rename(name: string): void {
    this.netRename(name, (costs) => {
      const model = player();
      if (!model) return;
      RewardModel.ins.writeIn(costs, RewardWriteMode.NONE);
      model.vo.name = name;
      model.playerLoginInfo.renameNum++;
      model.upRenameTime();
      lateView('RoleChangeNameTips')?.closeUI();
      model.updateModel(PlayerMsg.PLAYER_NAME_CHANGE);
    });
  }

  visitorModify(name: string, role: number): void {
    this.netVisitorModify(name, role, (changed) => {
      player()?.resetPlayerVo(changed);
      // The worn figure has a bonus of its own.
      player()?.checkDressAttr();
      player()?.updateModel(PlayerMsg.PLAYER_INFO_CHANGE);
    });
  }

  setDeclaration(declaration: string, show: boolean): void {
    this.netSetDeclaration(declaration, show);
  }

  changeSex(sex: string): void {
    this.netChangeSex(sex);
  }

  unlockRole(roleId: number, show = true): void {
    this.netUnlockRole(roleId, () => player()?.onUnlockRole(roleId, show));
  }

  changeRole(roleId: number): void {
    this.netChangeRole(roleId, () => player()?.onChangeRole(roleId));
  }

  /** `callback` gets the other player's profile. It isn't called when the server refuses. */
  viewOther(otherId: number | string, callback: (info: OtherPlayerInfo) => void): void {
    this.netViewOther(otherId, callback);
  }

  /** Draws a reward of the platform, once for each key. The promise never settles when the server refuses. */
  drawSmallRoutineReward(key: string): Promise<void> {
    return new Promise((resolve) => {
      this.netDrawSmallRoutineReward(key, (rewards) => {
        const model = player();
        if (!model) return;
        RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
        model.updateModel(PlayerMsg.MINI_REWARD);
        const drawn = model.playerLoginInfo.smallRoutineRewardInfos;
        drawn[key] = (drawn[key] ?? 0) + 1;
        resolve();
      });
    });
  }

  changeJob(jobType: number): void {
    this.netChangeJob(jobType);
  }

  upLevelSuit(suitId: number): void {
    this.netUpLevelSuit(suitId);
  }

  @PushNetCmd(Idx.PUSH_PLAYER_LEVEL_EXP)
  pushPushPlayerLevelExp({ level, exp }: { level: number; exp: number }): void {
    player()?.updateLevelAndExp(level, exp);
  }

  // These pushes need no handling: the models have read the records in the message already.

  @PushNetCmd(Idx.PUSH_UPGRADE_REWARD)
  pushPushUpgradeReward(): void {}

  @PushNetCmd(Idx.PUSH_FIGHTING_CHANGE)
  pushPushFightingChange(): void {}

  @PushNetCmd(Idx.PUSH_TITLE_CHANGE)
  pushPushTitle(): void {}

  @PushNetCmd(Idx.PUSH_WORLD_LEVEL)
  pushPushWorldLevel(): void {}

  @PushNetCmd(Idx.PUSH_TOP_FIGHTING_CHANGE)
  pushPushTopFightingChange(): void {}

  @PushNetCmd(Idx.PUSH_ICON_CHANGE)
  pushPushIconChange(): void {}

  @PushNetCmd(Idx.PUSH_ICON_OUTLINE_CHANGE)
  pushPushIconOutLineChange(): void {}

  @PushNetCmd(Idx.PUSH_CHAT_BUBBLE_CHANGE)
  pushPushChatBubbleChange(): void {}

  @PushNetCmd(Idx.PUSH_CHAT_STATE)
  pushPushPlayerChatState(): void {}

  @PushNetCmd(Idx.PUSH_BOUNDARY_UP_UNLOCK_WEAPON)
  pushPushPlayerBoundaryUp(): void {}
}

function wear(worn: Partial<PlayerRecord>): void {
  const model = player();
  if (!model) return;
  Object.assign(model.vo, worn);
  model.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
}
