import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { EscortModule } from './EscortModule';

export const hints: Hints = {
  journeys: [
    journey('ESCORT', 'EscortScene/前往护送', 'ConfirmWin/确定', 'EscortChooseWin/refreshBtn'),
    journey('ESCORT', 'EscortScene/前往护送', 'ConfirmWin/确定', 'EscortChooseWin/oneKeyBtn'),
    journey('ESCORT', 'EscortScene/前往护送', 'ConfirmWin/确定', 'EscortChooseWin/开始护送'),
    journey('ESCORT', 'EscortScene/recordBtn', 'EscortRecordItem#2/复仇', 'EscortWaylayWin/复仇'),
    journey('ESCORT cartArrived', 'EscortScene/领取镖银', 'EscortRewardWin/领取镖银'),
  ],
  windows: {
    EscortChooseWin: journey('ESCORT', 'EscortScene/前往护送', 'ConfirmWin/确定'),
    EscortRewardWin: journey('ESCORT cartArrived', 'EscortScene/领取镖银'),
  },
  holdings: () => {
    const { playerInfo, escortTimes, robTimes } = EscortModule.ins;
    return { escort: [playerInfo?.createTime, escortTimes, robTimes] };
  },
  moving: ['EscortCartItem'],
  dots: { EscortScene: ['escortBtn'], EscortChooseWin: ['startBtn'], EscortRewardWin: ['drawBtn'] },
};
