import { TouchInput } from '#engine/input/TouchInput';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { AutoRewardMgr } from '#model/reward/AutoRewardMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { AccountModuleIdx } from '#net/protocol/AccountModuleIdx';
import { LoginInfoSteps } from './LoginInfoSteps';
import type { LoginInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    AccountModule: AccountModule;
  }
}

/** The account's own part of the login data, in milliseconds of the server. */
export interface AccountVo {
  loginOn: number;
  /** When the role was created. */
  createdOn: number;
}

/** Hands the login information to all models, in the one order on which they rely. */
@MVCRegister('AccountModule')
export class AccountModule extends BaseModule {
  declare static readonly ins: AccountModule;
  static override readonly moduleId = AccountModuleIdx.MODULE;
  static readonly RE_LOGIN = 'RE_LOGIN';
  static readonly FRAMES_BEFORE_GAME = 3;

  vo: AccountVo | null = null;
  worldLevel = 0;
  /** When the last login information came, by the steady clock. */
  loginTime = 0;
  /** Starts before every other model, as they read the server's clock. */
  override initPriority = 99999;

  override onInit(part?: AccountVo): void {
    if (!part) return;
    this.vo = part;
    TimerMgr.initTime(part.loginOn);
  }

  /** Runs again after each reconnection. `onComplete` is called when the game stands. */
  onGetLoginInfo(info: LoginInfo, isRelogin: boolean, onComplete: () => void): Promise<void> {
    const { content } = info;
    // No reward window may open before the main scene.
    if (!isRelogin) RewardShowModule.Pause();
    LoginInfoSteps.run('registerRedPoints');
    LoginInfoSteps.run('installFunctions');
    ConditionMgr.reset();
    this.worldLevel = info.worldLevel;
    this.onInit(content[this.moduleId] as AccountVo | undefined);
    CurrencyMgr.ins.onInit(info.wallet);
    ModuleMgr.ins.initGame(content);
    const rewards = RewardModel.ins;
    AutoRewardMgr.init(rewards.inPack.bind(rewards), rewards.outPack.bind(rewards));
    AttributeMgr.ins.registerEvent();
    ModuleMgr.ins.enterGame();
    this.loginTime = hostSources.steady();
    return this.enter(isRelogin, onComplete);
  }

  private async enter(isRelogin: boolean, onComplete: () => void): Promise<void> {
    if (isRelogin) {
      PrivilegeMgr.ins.init();
      App.tips.toast('重新连接成功!');
      // What was tapped before the line broke may have been paid: the same tap would pay again.
      TouchInput.ins.dropTapsUntilSeen();
    } else {
      LoginInfoSteps.run('initFunctions');
      await TimeWaitFor.WaitForFrame(AccountModule.FRAMES_BEFORE_GAME);
      LoginInfoSteps.run('enterGame');
    }
    this.event(AccountModule.RE_LOGIN);
    onComplete();
  }
}
