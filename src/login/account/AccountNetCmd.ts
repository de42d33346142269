import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { NetMgr } from '#net/NetMgr';
import { AccountModuleIdx } from '#net/protocol/AccountModuleIdx';
import { SdkFacade } from '../channel/SdkFacade';
import { LoginModel } from '../servers/LoginModel';
import { AccountFacade } from './AccountFacade';
import { AccountModule } from './AccountModule';
import { accountText } from './accountText';
import type { CreatedRole } from './records';
import { banEndOf, showRefusedLogin } from './refusedLogin';

const UNKNOWN_ADDRESS = '未知';
const TITLE = '账号异常';
/** Refusals that mean that the account has a role already, perhaps by an earlier request. */
const HAS_ROLE: readonly number[] = [-12001, -12002];
/** The player isn't told of a ban that ends within a frame or two. */
const SHORT_BAN_MS = 33;

/** Creates roles, logs in and out, and hands the login information over. */
@SingletonM
export class AccountNetCmd extends AccountFacade {
  declare static readonly ins: AccountNetCmd;
  /** A ban or a kick, which keeps the player from logging in. */
  block = false;
  /** True after a lost line, until the models have their fresh data. */
  isReturning = false;

  /** What the server tells of the account's role; nothing when it has none. */
  create(figure: number, name: string): Promise<{ role?: CreatedRole | null } | undefined> {
    const channel = SdkFacade.operationConfigVo.channelId;
    return new Promise((resolve) => {
      const onDone = (role: CreatedRole | null | undefined) => resolve({ role });
      const onRefused = (code: number, content: unknown) =>
        resolve(HAS_ROLE.includes(code) ? { role: content as CreatedRole | null | undefined } : undefined);
      this.netCreate(accountText(), figure, name, channel, null, onDone, onRefused);
    });
  }

  /** Whether the server lets the player in; if not, they are told why. While the account is blocked it isn't asked. */
  async login(): Promise<boolean> {
    if (this.block) {
      showRefusedLogin();
      return false;
    }
    const { account, timestamp, key } = this.signedAccount();
    const isAdult = true;
    const isFocused = false;
    const channel = SdkFacade.operationConfigVo.channelId || 1;
    const address = LoginModel.ins.vo?.ipAddress ?? UNKNOWN_ADDRESS;
    const origin = SdkFacade.channelObj?.sdkParam?.channelId ?? null;
    return new Promise((resolve) =>
      this.netLogin(
        account,
        timestamp,
        key,
        isAdult,
        channel,
        isFocused,
        null,
        address,
        origin,
        ...this.entry(resolve),
      ),
    );
  }

  /** Logs the player in again after the line was lost, with the signature of the first login. */
  relogin(): Promise<boolean> {
    const { account, timestamp, key } = this.signedAccount();
    return new Promise((resolve) => this.netRelogin(account, timestamp, key, ...this.entry(resolve)));
  }

  /** Settles as soon as the models have their data; false when the server gave none. */
  getStartLoginInfo(): Promise<boolean> {
    return this.getLoginInfo(false);
  }

  getLoginInfo(isRelogin: boolean): Promise<boolean> {
    return new Promise((resolve, reject) => {
      const onRefused = (code: number, content?: unknown) => {
        showRefusedLogin(code, content);
        resolve(false);
      };
      this.netGetLoginInfo((info) => {
        if (!info?.content) {
          onRefused(0);
          return;
        }
        try {
          // Called within the reply, as pushes may follow right behind it.
          void AccountModule.ins.onGetLoginInfo(info, isRelogin, () => this.loginComplete());
          resolve(true);
        } catch (error) {
          reject(error);
        }
      }, onRefused);
    });
  }

  /** Whether the account has a role on the chosen server. After a refusal the login itself says what is wrong. */
  async checkAccount(): Promise<boolean> {
    const answer = await this.netCheckAccount.ask(accountText());
    return !answer || !!answer.content;
  }

  /** A name that the server proposes; empty when it has none. */
  async randomName(sex: string): Promise<string> {
    return String((await this.netRandomName.ask(sex))?.content ?? '');
  }

  /** Tells the server that it can send pushes from now on. */
  loginComplete(): void {
    this.netLoginComplete();
  }

  @PushNetCmd(AccountModuleIdx.PUSH_ENFORCE_LOGOUT)
  pushEnforceLogout(): void {
    NetMgr.ins.enforceLogout();
  }

  @PushNetCmd(AccountModuleIdx.PUSH_FATIGUE_STATE)
  pushFatigueState(): void {}

  @PushNetCmd(AccountModuleIdx.PUSH_CHANGE_STATE)
  pushChangeState(): void {}

  @PushNetCmd(AccountModuleIdx.STOP_SERVER)
  pushStopServer(): void {
    NetMgr.ins.lockOut('服务器例行维护，请留意游戏公告，给您带来不便敬请谅解。', '停服更新');
  }

  /** `endTime`: server milliseconds. */
  @PushNetCmd(AccountModuleIdx.PUSH_BAN)
  pushPushBan(endTime: number): void {
    const account = AccountNetCmd.ins;
    const left = Number(endTime) - TimerMgr.time || 0;
    if (left > SHORT_BAN_MS) {
      account.block = true;
      const end = DateUtil.timestamp2Chinese(endTime, true);
      NetMgr.ins.lockOut(`账号已被封禁,将于${end}解封`, TITLE);
      return;
    }
    App.timer.once(Math.max(1, left), account, account.unblock);
  }

  @PushNetCmd(AccountModuleIdx.PUSH_BE_KICKED)
  pushPushBeKicked(): void {
    AccountNetCmd.ins.block = true;
    NetMgr.ins.lockOut('账号被踢出下线', TITLE);
  }

  private unblock(): void {
    this.block = false;
  }

  /** The signature comes with the server list and is only passed on here. */
  private signedAccount(): { account: string; timestamp: number; key: string | null } {
    const vo = LoginModel.ins.vo;
    return { account: accountText(), timestamp: vo?.timestamp ?? hostSources.now(), key: vo?.gameSign ?? null };
  }

  /** What becomes of a login's reply, whether the player is let in or refused. */
  private entry(resolve: (isIn: boolean) => void) {
    const onDone = () => {
      this.block = false;
      resolve(true);
    };
    const onRefused = (code: number, content: unknown) => {
      const banEnd = banEndOf(code, content);
      this.block = banEnd !== undefined && TimerMgr.time < banEnd;
      showRefusedLogin(code, content);
      resolve(false);
    };
    return [onDone, onRefused] as const;
  }
}
