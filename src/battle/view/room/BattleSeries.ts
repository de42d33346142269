import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import type { AditionData } from '../results/BaseBattleResultConfig';
import type { BattleParam } from './BattleParam';
import { type BattleComplete, type BattleInfo, battleTypeOf } from './BattleReport';
import { BattleRoomMgr } from './BattleRoomMgr';

/** Shows one battle and calls back when it is over, also if it couldn't be shown. */
export type Bout = (onOver: BattleComplete) => void;

export interface PushedBattle {
  report: BattleInfo;
  /** Data for the handler of the result. */
  aditionData?: AditionData;
  /** Sets options of the room, such as `isBackOut`. */
  onEnter?(param: BattleParam): void;
  /** Called when the result has closed, or if the report couldn't be played. */
  onOver?: BattleComplete;
}

/** Shows decided battles one after the other. New login data end the series. */
export class BattleSeries {
  private waiting: Bout[] = [];
  private current: Bout | undefined;
  private loginCount = 0;

  add(...bouts: Bout[]): void {
    this.dropOld();
    this.waiting.push(...bouts);
    if (!this.current) this.next();
  }

  /** Drops the waiting battles. The one that is shown goes on to its end. */
  clear(): void {
    this.waiting = [];
    this.current = undefined;
  }

  /** Replays the battles of a match instead of what was waiting. Ends at a missing file. */
  replayAll(addresses: readonly (string | null | undefined)[]): void {
    const replay = (address: string): Bout => {
      const bout: Bout = async (onOver) => {
        const isPlaying = await BattleRoomMgr.ins.playByUrl(address, onOver);
        if (!isPlaying && this.current === bout) this.clear();
      };
      return bout;
    };
    const bouts = addresses.flatMap((address) => (address ? replay(address) : []));
    this.clear();
    if (bouts.length > 0) this.add(...bouts);
    else App.tips.toast('战报不存在');
  }

  /** Adds a battle that the server has just decided. If one of its kind is still shown, that jumps to its result. */
  push(battle: PushedBattle): void {
    const type = battleTypeOf(battle.report);
    this.dropOld();
    if (this.current && type && BattleRoomMgr.ins.isRunning(type)) BattleRoomMgr.ins.finishBattle(type);
    this.add((onOver) => play(battle, onOver));
  }

  private dropOld(): void {
    const { loginCount } = ModuleMgr.ins;
    if (this.loginCount !== loginCount) this.clear();
    this.loginCount = loginCount;
  }

  private next(): void {
    this.dropOld();
    const bout = this.waiting.shift();
    this.current = bout;
    bout?.(() => {
      if (this.current === bout) this.next();
    });
  }
}

function play({ report, aditionData, onEnter, onOver }: PushedBattle, goOn: BattleComplete): void {
  const rooms = BattleRoomMgr.ins;
  const type = battleTypeOf(report);
  const end: BattleComplete = (...result) => {
    onOver?.(...result);
    goOn(...result);
  };
  // Closes a replay in this room, as the room would otherwise refuse the new battle.
  if (type && rooms.isRunning(type)) rooms.clearRoom(type);
  const param = rooms.enter(report, end, aditionData);
  if (param) onEnter?.(param);
  else end();
}
