import { component } from '#engine/scene/ClassRegistry';
import { FightingPlatformGlobalSettingLO as Setting } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, row, view } from '#ui/layout/pieces';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformPhase as Phase } from '../FightingPlatformPhase';
import { PlatformButtons } from '../view/PlatformButtons';
import { StatePage } from '../view/StatePage';
import { GuessRecordWin } from './GuessRecordWin';

const GuessStateViewH = bind(CBaseView, {
  page: view(() => StatePage, { grow: true, fill: true }),
  buttonBox: row(
    { w: 608, gap: 48 },
    { buttons: view(() => PlatformButtons), recordBtn: button('竞猜记录', { main: true, w: 240 }) },
  ),
});

/** Between the guesses: when the next one opens. */
@component('GuessStateView')
export class GuessStateView extends GuessStateViewH {
  override onShow(): void {
    this.addClick(this.recordBtn, () => GuessRecordWin.openUI());
  }

  onUpdate(): void {
    const { phase, timetable } = FightingPlatformModule.ins;
    const question = phase?.isBefore(Phase.FIRST_GUESS) ? '谁将晋级八强' : '谁将问鼎冠军';
    this.page.show({
      picture: 'big_seal_竞猜',
      heading: question,
      text: `届时可领竞猜币${Setting.CURRENCY_MIN}枚，猜中返还${Setting.CURRENT_BET_PARAM_WIN}倍。`,
      countdown: { caption: '距竞猜开启：', endTime: timetable.nextGuessTime },
    });
  }
}
