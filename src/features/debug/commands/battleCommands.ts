import { pageGlobals } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { Fs } from '#framework/native/Fs';
import { lateModel } from '#model/lateModel';
import { HangChapterSettingLO } from '#tables/HangChapterSettingLO';
import { GmNetCmd } from '../GmNetCmd';
import { DebugWin } from '../view/DebugWin';
import { readClipboard } from './readClipboard';

interface Room {
  readonly isEnd: boolean;
  readonly isBackOut: boolean;
  destroy(): void;
}

interface Rooms {
  /** The last battle, as text or as it came. */
  readonly tmpReport: unknown;
  readonly rooms: Map<string, Room | null>;
  enter(battleInfo: unknown, onEnd?: () => void): unknown;
  playByUrl(url: string): void;
  getBattleRoom(battleType: string): Room | undefined;
  show(battleType: string): void;
}

interface Switches {
  isQuickBattle: boolean;
  LOG: boolean;
  ignore: boolean;
}

interface IdleBattle {
  closeHang: boolean;
  readonly clientBattle: { readonly battleMap: { setMap(mapId: string): void; setEffect(url: string): void } };
  pause(): void;
  resume(): void;
}

const rooms = () => lateModel<Rooms>('BattleRoomMgr');
const idle = () => lateModel<IdleBattle>('HangBattleMgr');
const stateOf = (isOn: boolean) => (isOn ? '开启' : '关闭');

/** Flips one of the battle's switches and tells which way it stands. */
function flip(name: keyof Switches, title: string, isOnWhen = true): void {
  const switches = lateModel<Switches>('BattleConst');
  if (!switches) return;
  const isSet = !switches[name];
  switches[name] = isSet;
  App.tips.toast(title + stateOf(isSet === isOnWhen));
}

/** Enters a battle from its report; when it ends, the debug window is there again. */
function enterReport(text: string): void {
  try {
    rooms()?.enter?.(JSON.parse(text), () => DebugWin.openUI());
  } catch (error) {
    App.tips.toast('战报不是json格式');
    App.log.error('剪切板中战报已损坏', error);
  }
}

/** Battles and the idle battle. */
export const battleCommands = {
  repeatBallte(): void {
    const report = rooms()?.tmpReport;
    if (report) rooms()?.enter?.(report);
  },
  battleBallte: () => flip('isQuickBattle', '实时战斗：', false),
  openBattleLog: () => flip('LOG', '战斗日志：'),
  ignoreBattle: () => flip('ignore', '忽略战斗'),
  copy_report: () => Fs.copyString(JSON.stringify(rooms()?.tmpReport ?? null)),

  async etner_report(): Promise<void> {
    const text = await readClipboard();
    if (text === null) App.tips.toast('不支持获取粘贴板');
    else enterReport(text);
  },

  challengeHang(): void {
    const room = rooms()?.getBattleRoom?.('HANG');
    if (room && !room.isEnd && room.isBackOut) {
      rooms()?.show?.('HANG');
      return;
    }
    lateModel<{ clearTimer(): void }>('HangAutoBossBtn')?.clearTimer?.();
    lateModel<{ attack(): void }>('HangNetCmd')?.attack?.();
  },

  stopHang(): void {
    const battle = idle();
    if (!battle) return;
    if (battle.closeHang) battle.resume?.();
    else battle.pause?.();
    battle.closeHang = !battle.closeHang;
  },

  resetBossAttack(): void {
    const isClosed = !pageGlobals.closeBossAttack;
    pageGlobals.closeBossAttack = isClosed;
    App.tips.toast(`切换状态成功，当前状态${stateOf(!isClosed)}`);
  },

  clearPool(): void {
    const all = rooms()?.rooms ?? new Map<string, Room | null>();
    for (const [type, room] of [...all]) {
      all.set(type, null);
      room?.destroy();
    }
    App.pool._globalPool.clearAll();
  },

  debug_report(text: string): void {
    DebugWin.closeUI();
    enterReport(text);
  },
  debug_eve(text: string): void {
    const [one = 0, other = 0] = text.split(',').map(Number);
    DebugWin.closeUI();
    GmNetCmd.ins.monster2monster(one, other);
  },
  debug_pve(text: string): void {
    DebugWin.closeUI();
    GmNetCmd.ins.pveMonster(Number(text));
  },
  playURlBattle: (url: string) => rooms()?.playByUrl?.(url),

  changeHangMapId(mapId: string): void {
    const map = idle()?.clientBattle?.battleMap;
    const chapter = HangChapterSettingLO.getMultiOne(['mapId'], [mapId]);
    map?.setMap(mapId);
    if (chapter) map?.setEffect(chapter.effectURL);
  },
};
