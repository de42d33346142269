import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/ModuleMgr';
import { type RedPointKey, RedPointMgr } from '#framework/RedPointMgr';
import { ConditionMgr } from './condition/ConditionMgr';
import { followOwned } from './followOwned';
import { isFunctionOpen } from './isFunctionOpen';
import { PlayerMsg } from './player/PlayerMsg';
import { SystemMsg } from './system/SystemMsg';

/** By red point, whether it is lit. */
type Tests = Readonly<Record<RedPointKey, () => boolean | undefined>>;

/**
 * Lights the red points of a function by their tests, and none while it is closed. They are asked again, once a frame,
 * after any change of the given models, of what the player owns and of their level, when the function opens and when
 * a new day begins. Call it in `onEnterGame`: a new login takes the place of the last one.
 */
export function keepRedPoints(uiId: string, models: readonly Listener[], tests: Tests): void {
  const { groups } = RedPointGroups.ins;
  const key = `${uiId}:${Object.keys(tests)}`;
  const group = groups.get(key) ?? new RedPointGroup(uiId);
  groups.set(key, group);
  group.keep(models, tests);
}

class RedPointGroup extends Listener {
  private tests: Tests = {};

  constructor(private readonly uiId: string) {
    super();
  }

  keep(models: readonly Listener[], tests: Tests): void {
    this.tests = tests;
    for (const model of models) this.regViewFun(model, Listener.ANY_CHANGE, this.askSoon);
    followOwned(this, this.askSoon);
    const [player, system] = [ModuleMgr.find('PlayerModule'), ModuleMgr.find('SystemModule')];
    if (player) this.regViewFun(player, PlayerMsg.PLAYER_LEVEL_CHANGE, this.askSoon);
    if (system) this.regViewFun(system, Object.values(SystemMsg), this.askSoon);
    ConditionMgr.regViewFunByUiSettingId(this.uiId, this, this.askSoon);
    this.askSoon();
  }

  private askSoon(): void {
    App.timer.callLater(this, this.ask);
  }

  private ask(): void {
    const isOpen = isFunctionOpen(this.uiId);
    for (const [key, isLit] of Object.entries(this.tests)) RedPointMgr.ins.updateRedPoint(key, isOpen && !!isLit());
  }
}

@SingletonM
class RedPointGroups {
  declare static readonly ins: RedPointGroups;
  readonly groups = new Map<string, RedPointGroup>();
}
