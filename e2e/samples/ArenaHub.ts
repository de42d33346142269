import { type ArenaEntry, type ArenaFact, ArenaReg } from '#features/arenaHub/ArenaEntry';
import { ArenaListWin } from '#features/arenaHub/view/ArenaListWin';
import { DAY_MS } from '#framework/core/durations';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import type { Sample } from '../Sample';

const ladder = (facts: ArenaFact[], days: number, caption: string): ArenaEntry => ({
  getEndTime: () => TimerMgr.time + days * DAY_MS,
  getCountDownDesc: () => caption,
  getModuleViewInfos: () => facts,
  getCardEvent: () => [],
});

/** All three rows, with two ladders that are closed. */
export const sample: Sample = async ({ login }) => {
  await login();
  const rank = { name: '排名', value: '未上榜' };
  ArenaReg.ins.reg(UiId.ARENA, ladder([rank, { name: '积分', value: '1500' }], 6, '赛季倒计时：'));
  ArenaReg.ins.reg(UiId.GROUP_FIGHTING, ladder([rank, { name: '段位', value: '宗师三重' }], 6, '赛季倒计时：'));
  ArenaReg.ins.reg(UiId.GROUP_ARENA, ladder([rank, { name: '积分', value: '120' }], 0.4, '距离确定资格：'));
  ArenaListWin.openUI();
};
