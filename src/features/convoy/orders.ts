import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import type { ConvoyCart } from './ConvoyCart';
import { GuardModule } from './GuardModule';
import { GuardMsg } from './GuardMsg';
import { GuardNetCmd } from './GuardNetCmd';

// What the player orders on the road. Each order looks first at how things stand now.

/**
 * Why one of a cart's defenders, or without an id the cart itself, can't be attacked yet: hired guards fall first, then
 * members, then the cart. Nothing when it can be.
 */
export function refusalOf(cart: ConvoyCart, defenderId?: Id): string | undefined {
  const { defenders } = cart;
  const hasGuards = defenders.some(({ bodyguardId }) => bodyguardId !== undefined);
  if (defenderId === undefined) {
    if (hasGuards) return '还有防卫镖师未击败';
    return defenders.length > 0 ? '还有帮派防守成员未击败' : undefined;
  }
  const target = defenders.find(({ id }) => isSameId(id, defenderId));
  if (!target) return '该防守成员已被击败';
  const isMember = target.bodyguardId === undefined;
  return isMember && hasGuards ? '需要优先击败防卫镖师才能进攻帮派防守成员' : undefined;
}

/** Attacks one of a cart's defenders, or without an id the cart itself. */
export function reqRobConvoy(goodsId: Id, defenderId?: Id): void {
  const isOver = () => GuardModule.ins.carts.find(goodsId)?.isOver ?? true;
  const tellOver = (why: string) => {
    App.tips.toast(why);
    GuardModule.ins.updateModel(GuardMsg.GUARD_GOODS_OVER, goodsId);
  };
  if (isOver()) {
    tellOver('押运已结束，无法进攻');
    return;
  }
  if (!GuardConfigValueLO.CHALLENGE_COST?.isEnough(true)) return;
  GuardNetCmd.ins.viewGoodsInfo(goodsId, () => {
    const cart = GuardModule.ins.carts.find(goodsId);
    if (!cart || isOver()) {
      tellOver('当前镖车已无法再进行拦截');
      return;
    }
    const refusal = refusalOf(cart, defenderId);
    if (refusal) App.tips.toast(refusal);
    else if (defenderId === undefined) GuardNetCmd.ins.smashCar(goodsId);
    else GuardNetCmd.ins.robConvoy(goodsId, defenderId);
  });
}

/** The player goes with the guild's cart. */
export function reqPlayerGuard(): void {
  GuardNetCmd.ins.getGuardModuleInfo(() => {
    const { ownCart } = GuardModule.ins;
    if (!ownCart) App.tips.toast('押运已经结束');
    else if (GuardModule.ins.checkIsEscort(ownCart.id)) return;
    else if (ownCart.residuePlayerGuardSize <= 0) App.tips.toast('护送镖师已达上限');
    else GuardNetCmd.ins.playerGuard(ownCart.id);
  });
}

/** The guild sends its next cart. */
export function reqStartConvoy(): void {
  GuardNetCmd.ins.getGuardModuleInfo(() => {
    if (GuardModule.ins.ownCart) App.tips.toast('同时只能押运一趟镖');
    else if (GuardModule.ins.residueGuardTimes <= 0) App.tips.toast('已无押运次数');
    else GuardNetCmd.ins.startConvoy();
  });
}
