import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { BattleNetCmd } from './BattleNetCmd';
import type { MonsterLineup } from './records';

const TIMEOUT_MS = 8000;

/** The lineups behind monster ids. Each is requested from the server once per login. */
@SingletonM
export class MonsterLineups {
  declare static readonly ins: MonsterLineups;

  private readonly known = new Map<number, MonsterLineup>();
  private readonly asked = new Map<number, Promise<MonsterLineup | null>>();
  private loginCount = 0;

  /** Always settles, with null after a refusal or a missing answer. Then the next call asks again. */
  get(monsterId: number): Promise<MonsterLineup | null> {
    this.dropOld();
    let lineup = this.asked.get(monsterId);
    if (!lineup) {
      lineup = this.ask(monsterId);
      this.asked.set(monsterId, lineup);
    }
    return lineup;
  }

  /** The lineup if `get` has already loaded it. */
  peek(monsterId: number): MonsterLineup | undefined {
    this.dropOld();
    return this.known.get(monsterId);
  }

  private dropOld(): void {
    const { loginCount } = ModuleMgr.ins;
    if (this.loginCount === loginCount) return;
    this.loginCount = loginCount;
    this.known.clear();
    this.asked.clear();
  }

  private ask(monsterId: number): Promise<MonsterLineup | null> {
    const { loginCount } = this;
    return new Promise((resolve) => {
      const settle = (lineup: MonsterLineup | null) => {
        App.timer.clearAll(settle);
        if (loginCount === this.loginCount) {
          if (lineup) this.known.set(monsterId, lineup);
          else this.asked.delete(monsterId);
        }
        if (!lineup) App.log.warn(`获取怪物信息失败：${monsterId}`);
        resolve(lineup);
      };
      App.timer.once(TIMEOUT_MS, settle, () => settle(null));
      BattleNetCmd.ins.viewMonsterLineup(monsterId, settle, () => settle(null));
    });
  }
}
