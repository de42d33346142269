import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { BattleConst } from '#battle/sim/data/BattleConst';
import type { BattleInfo } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { pageGlobals } from '#engine/host/HostPage';
import { HangAutoBossMgr } from '#features/mainLine/HangAutoBossMgr';
import { App } from '#framework/App';
import { Fs } from '#framework/native/Fs';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { GmNetCmd } from '../../GmNetCmd';
import { DebugWin } from '../view/DebugWin';
import { readClipboard } from './readClipboard';

const stateOf = (isOn: boolean) => (isOn ? '开启' : '关闭');

/** The last battle; the tester is told when there is none. */
function lastReport(): BattleInfo | null {
  const { tmpReport } = BattleRoomMgr.ins;
  if (!tmpReport) App.tips.toast('还没有打过战斗');
  return tmpReport;
}

/** Enters a battle from its report; when it ends, the debug window is there again. */
function enterReport(text: string): void {
  try {
    const report = JSON.parse(text);
    BattleRoomMgr.ins.enter(report, () => DebugWin.openUI());
  } catch (error) {
    App.tips.toast('战报不是json格式');
    App.log.error('剪切板中战报已损坏', error);
  }
}

/** Battles and the idle battle. */
export const battleCommands = {
  repeatBallte(): void {
    const report = lastReport();
    if (report) BattleRoomMgr.ins.enter(report);
  },

  battleBallte(): void {
    BattleConst.isQuickBattle = !BattleConst.isQuickBattle;
    App.tips.toast(`实时战斗：${stateOf(!BattleConst.isQuickBattle)}`);
  },
  openBattleLog(): void {
    BattleConst.LOG = !BattleConst.LOG;
    App.tips.toast(`战斗日志：${stateOf(BattleConst.LOG)}`);
  },
  ignoreBattle(): void {
    BattleConst.ignore = !BattleConst.ignore;
    App.tips.toast(`忽略战斗${stateOf(BattleConst.ignore)}`);
  },

  async copy_report(): Promise<void> {
    const report = lastReport();
    if (report && !(await Fs.copyString(JSON.stringify(report)))) App.tips.toast('这里不能复制');
  },

  async etner_report(): Promise<void> {
    const text = await readClipboard();
    if (text === null) App.tips.toast('不支持获取粘贴板');
    else enterReport(text);
  },

  challengeHang(): void {
    const rooms = BattleRoomMgr.ins;
    const room = rooms.getBattleRoom('HANG');
    if (room && !room.isEnd && room.isBackOut) {
      rooms.show('HANG');
      return;
    }
    HangAutoBossMgr.ins.clearTimer();
    HangNetCmd.ins.attack();
  },

  stopHang(): void {
    const battle = HangBattleMgr.ins;
    // A closed battle takes no orders: whichever way it is switched, one of these two counts.
    battle.pause();
    battle.closeHang = !battle.closeHang;
    battle.resume();
    App.tips.toast(`挂机${stateOf(!battle.closeHang)}`);
  },

  resetBossAttack(): void {
    const isClosed = !pageGlobals.closeBossAttack;
    pageGlobals.closeBossAttack = isClosed;
    App.tips.toast(`切换状态成功，当前状态${stateOf(!isClosed)}`);
  },

  clearPool(): void {
    for (const type of [...BattleRoomMgr.ins.rooms.keys()]) BattleRoomMgr.ins.clearRoom(type);
    App.pool._globalPool.clearAll();
    App.tips.toast('对象池已清空');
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
  playURlBattle: (url: string) => BattleRoomMgr.ins.playByUrl(url),

  changeHangMapId(mapId: string): void {
    const map = HangBattleMgr.ins.clientBattle?.battleMap;
    const chapter = HangChapterSettingLO.getMultiOne(['mapId'], [mapId]);
    map?.setMap(mapId);
    if (chapter) map?.setEffect(chapter.effectURL);
  },
};
