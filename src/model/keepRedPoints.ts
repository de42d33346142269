import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { type RedPointKey, RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { ConditionMgr } from './condition/ConditionMgr';
import { followOwned } from './followOwned';
import { isFunctionOpen } from './isFunctionOpen';
import { OwnedLooks } from './OwnedLooks';
import { PlayerMsg } from './player/PlayerMsg';
import { SystemMsg } from './system/SystemMsg';

/** For each red point, whether it is lit. */
type Tests = Readonly<Record<RedPointKey, () => boolean | undefined>>;

/** One group is tested again each time, so that all have had their turn in about ten seconds. */
const ROUND_STEP_MS = 250;

/**
 * Lights the red points of a function by their tests, and none while the function is closed. The tests run again, once
 * a frame, when the given models or the player's level have changed, when the function opens and when a new day begins.
 * After a change of what the player owns, only tests that have read that run. Changes of anything else, such as the
 * clock, are seen within seconds. Call it in `onEnterGame`: a new call replaces the last one.
 */
export function keepRedPoints(uiId: string, models: readonly Listener[], tests: Tests): void {
  RedPointGroups.ins.keep(uiId, models, tests);
}

class RedPointGroup extends Listener {
  looksAtOwned = false;
  private tests: Tests = {};

  constructor(private readonly uiId: string) {
    super();
  }

  keep(models: readonly Listener[], tests: Tests): void {
    this.tests = tests;
    for (const model of models) this.regViewFun(model, Listener.ANY_CHANGE, this.askSoon);
    const [player, system] = [ModuleMgr.find('PlayerModule'), ModuleMgr.find('SystemModule')];
    if (player) this.regViewFun(player, PlayerMsg.PLAYER_LEVEL_CHANGE, this.askSoon);
    if (system) this.regViewFun(system, Object.values(SystemMsg), this.askSoon);
    ConditionMgr.regViewFunByUiSettingId(this.uiId, this, this.askSoon);
    this.askSoon();
  }

  askSoon(): void {
    App.timer.callLater(this, this.ask);
  }

  private ask(): void {
    const isOpen = isFunctionOpen(this.uiId);
    const looks = OwnedLooks.ins.count;
    for (const [key, isLit] of Object.entries(this.tests)) RedPointMgr.ins.updateRedPoint(key, isOpen && !!isLit());
    this.looksAtOwned = OwnedLooks.ins.count !== looks;
  }
}

@SingletonM
class RedPointGroups extends Listener {
  declare static readonly ins: RedPointGroups;
  private readonly groups = new Map<string, RedPointGroup>();
  private round: Iterator<RedPointGroup> = [].values();

  keep(uiId: string, models: readonly Listener[], tests: Tests): void {
    const key = `${uiId}:${Object.keys(tests)}`;
    const group = this.groups.get(key) ?? new RedPointGroup(uiId);
    this.groups.set(key, group);
    group.keep(models, tests);
    followOwned(this, this.onOwned);
    App.timer.loop(ROUND_STEP_MS, this, this.askNext);
  }

  private onOwned(): void {
    for (const group of this.groups.values()) if (group.looksAtOwned) group.askSoon();
  }

  private askNext(): void {
    const next = this.round.next();
    if (next.done) this.round = this.groups.values();
    else next.value.askSoon();
  }
}
