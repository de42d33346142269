import type { BaseActivityParser } from './BaseActivityParser';

declare module '#framework/core/Listener' {
  interface EventData {
    OnRefreshActivitySingleAdd: BaseActivityParser<unknown>;
  }
}

/** What `ActivityModule` tells its views. A parser that comes with an event may have been removed since. */
export enum ActivityMsg {
  /** With the new parser. */
  OnRefreshActivitySingleAdd = 'OnRefreshActivitySingleAdd',
  /** With the parser that has got a whole record. */
  OnRefreshActivitySingleChange = 'OnRefreshActivitySingleChange',
  /** With the client type. */
  OnRefreshActivitySingleRemove = 'OnRefreshActivitySingleRemove',
  /** Any activity may have changed. */
  OnRefreshActivityMain = 'OnRefreshActivityMain',
  OnZeroRefreshActivity = 'OnZeroRefreshActivity',
  OnRefreshActivityDrawReward = 'OnRefreshActivityDrawReward',
  /** With the client type. */
  OnRefreshActivitySingleDraw = 'OnRefreshActivitySingleDraw',
  OnRefreshActivityBuyGood = 'OnRefreshActivityBuyGood',
  OnRefreshActivityOperate = 'OnRefreshActivityOperate',
  OnRefreshAttackBack = 'OnRefreshAttackBack',
  /** With the client type. */
  OnRefreshActivityLottery = 'OnRefreshActivityLottery',
  /** With the client type. */
  OnRefreshAdvertimentDouble = 'OnRefreshAdvertimentDouble',
  OnRefreshActivityGlobalInfo = 'OnRefreshActivityGlobalInfo',
}
