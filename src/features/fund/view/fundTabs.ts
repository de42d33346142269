import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { type FundTabOptions, FundTabView } from './FundTabView';

/** A tab of the fund window. */
@component('FundView')
export class FundView extends bind(FundTabView, {}, { w: 560, h: 892 }) {
  protected override readonly options: FundTabOptions = {
    info: 'preview',
    multiple: 'percent',
    hidesDrawUntilBought: true,
    scrollsToNext: true,
  };

  onUpdate(uiId: string): void {
    this.onSelectShow(uiId);
  }
}

/** The same funds as tabs of their storage box. */
@component('LevelFundView')
export class LevelFundView extends FundTabView {
  protected override readonly options: FundTabOptions = { info: 'allRewards', multiple: 'percent', tellsEnd: true };
}

// The funds of single activities, which differ by their options alone.

@component('FundClimbView')
export class FundClimbView extends FundTabView {
  protected override readonly options: FundTabOptions = {
    info: 'points',
    hasTaskButton: true,
    isFreeOnly: true,
    scrollsToNext: true,
  };
}

@component('LoulanFundView')
export class LoulanFundView extends FundTabView {
  protected override readonly options: FundTabOptions = {
    info: 'points',
    hasTaskButton: true,
    link: 'dailyGift',
    isNumbered: true,
    timeText: '剩余时间：$1',
    tellsEnd: true,
  };
}

@component('PearlFundView')
export class PearlFundView extends FundTabView {
  protected override readonly options: FundTabOptions = {
    info: 'points',
    isFreeOnly: true,
    timeText: '刷新倒计时：$1',
    tellsEnd: true,
  };
}

@component('RichManFundView')
export class RichManFundView extends FundTabView {
  protected override readonly options: FundTabOptions = { info: 'preview', isNumbered: true, tellsEnd: true };
}

@component('SummerFundView')
export class SummerFundView extends FundTabView {
  protected override readonly options: FundTabOptions = {
    info: 'allRewards',
    hasTaskButton: true,
    multiple: 'percent',
    tellsEnd: true,
  };
}

@component('UniverseFundView')
export class UniverseFundView extends FundTabView {}

@component('ThemeFundView')
export class ThemeFundView extends FundTabView {
  protected override readonly options: FundTabOptions = {
    info: 'points',
    link: 'tab',
    multiple: 'times',
    timeText: '倒计时：$1',
    locksUntilReached: true,
    scrollsToNext: true,
  };
}
