import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CutAKnifeConfigLO } from '#tables/smallEvents/CutAKnifeConfigLO';
import type { BargainContent, CutPush, Helper, Price } from './records';

/** The player's own bargain. It has no red point. */
export class CutAKnifeParser extends BaseActivityParser<BargainContent> {
  /** The helpers since the login, the latest first: a map sorts keys that look like numbers. */
  private latestIds: string[] = [];

  get isBuyGift(): boolean {
    return !!this.content.buyTime;
  }

  get originalPrice(): Price {
    const { type = '', code = 0, amount = 0 } = this.content.originalPrice ?? this.getBaseLo()?.originalPrice ?? {};
    return { type, code, amount };
  }

  get curPrice(): Price {
    const { originalPrice: full } = this;
    const { type, code, amount } = this.content.curPrice ?? {};
    return { type: type ?? full.type, code: code ?? full.code, amount: amount ?? full.amount };
  }

  /** The helpers with what each has cut, the latest first. */
  get helpers(): (Helper & { cut: number })[] {
    const { playerIds = {}, helpCutAmountMap } = this.content;
    const ids = new Set([...this.latestIds, ...Object.keys(playerIds ?? {}).reverse()]);
    return [...ids].flatMap((id) => {
      const helper = playerIds?.[id];
      return helper ? { ...helper, cut: helpCutAmountMap?.[id] ?? 0 } : [];
    });
  }

  getBaseLo() {
    return CutAKnifeConfigLO.get(this.activityId);
  }

  buyGoodsHandler(): void {
    this.content.buyTime = TimerMgr.time;
  }

  helpCutHandler({ cut, help }: CutPush): void {
    const id = help?.id;
    if (!id) {
      App.log.warn('推送错位，没有找到玩家信息');
      return;
    }
    const { content, curPrice } = this;
    content.playerIds = { ...content.playerIds, [id]: { id, name: help.name ?? '' } };
    content.helpCutAmountMap = { ...content.helpCutAmountMap, [id]: cut };
    content.curPrice = { ...curPrice, amount: Math.max(0, curPrice.amount - cut) };
    this.latestIds.unshift(`${id}`);
  }
}
