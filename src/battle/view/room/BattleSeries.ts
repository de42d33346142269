import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import type { AditionData } from '../results/BaseBattleResultConfig';
import type { BattleParam } from './BattleParam';
import { type BattleComplete, type BattleInfo, battleTypeOf } from './BattleReport';
import { BattleRoomMgr } from './BattleRoomMgr';

/** Shows one battle and says when it is over, also when it could not be shown. */
export type Bout = (onOver: BattleComplete) => void;

export interface PushedBattle {
  report: BattleInfo;
  /** For the result's config. */
  aditionData?: AditionData;
  /** Sets the flags of the room, as `isBackOut`. */
  onEnter?(param: BattleParam): void;
  /** The result has closed, or the report could not be played. */
  onOver?: BattleComplete;
}

/** Shows battles that are decided already, one after the other. New login data end the series. */
export class BattleSeries {
  private waiting: Bout[] = [];
  private current: Bout | undefined;
  private loginCount = 0;

  add(...bouts: Bout[]): void {
    this.dropOld();
    this.waiting.push(...bouts);
    if (!this.current) this.next();
  }

  /** What waits is never shown; what is shown goes on to its end. */
  clear(): void {
    this.waiting = [];
    this.current = undefined;
  }

  /** The bouts of a match, in place of whatever was to be seen. It ends with a file that is gone. */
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

  /** A battle that the server has just decided. One of its kind that is still being shown jumps to its result. */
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
  // Somebody watches an old battle in the room, which would refuse this one.
  if (type && rooms.isRunning(type)) rooms.clearRoom(type);
  const param = rooms.enter(report, end, aditionData);
  if (param) onEnter?.(param);
  else end();
}
