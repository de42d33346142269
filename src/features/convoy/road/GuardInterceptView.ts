import { component } from '#engine/scene/ClassRegistry';
import { cartPicture } from '#features/escort/pictures';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import { CostList } from '#model/cell/CostList';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { GuardBodyguardConfigLO } from '#tables/convoy/GuardBodyguardConfigLO';
import { GuardConfigValueLO as Value } from '#tables/convoy/GuardConfigValueLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { currencyPanel } from '#ui/frames/pieces';
import { bind, fitList } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, image, label, list, progress, row, title, view } from '#ui/layout/pieces';
import type { ConvoyCart, Defender } from '../ConvoyCart';
import { bodyguardName, systemCartName } from '../convoyTexts';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { refusalOf, reqRobConvoy } from '../orders';

interface DefenderRow {
  goodsId: Id;
  defender: Defender;
  canAttack: boolean;
}

const GuardBodyguardItemH = bind(PlayerRow, { goBtn: button('进攻', { x: 184, y: 0, w: 144 }) });

/** A defender beside a cart: a member or a hired guard. */
@component('GuardBodyguardItem')
class GuardBodyguardItem extends GuardBodyguardItemH {
  setData({ goodsId, defender, canAttack }: DefenderRow): void {
    const { id, player, bodyguardId } = defender;
    const isHired = bodyguardId !== undefined;
    const guard = isHired ? GuardBodyguardConfigLO.get(bodyguardId) : undefined;
    const name = guard ? bodyguardName(guard.quality) : isHired ? '' : player.name;
    this.showPlayer({ ...player, name: name || '神秘玩家' });
    if (guard) this.avatar.setImage(RoleSkinLO.get(guard.modleId)?.squareIcon);
    this.goBtn.visible = canAttack;
    this.setTap(() => {
      const cart = GuardModule.ins.carts.find(goodsId);
      const hasGuards = cart?.defenders.some((other) => other.bodyguardId !== undefined);
      if (hasGuards && !isHired) App.tips.toast('还有防卫镖师未击败');
      else reqRobConvoy(goodsId, id);
    }, this.goBtn);
  }
}

const GuardInterceptViewH = bind(CBaseWin, {
  titleTF: title('拦截镖车'),
  currencyBox: currencyPanel({ w: 560, justify: 'end' }),
  headBox: row(
    { gap: 24 },
    {
      iconImg: image('', { w: 184, h: 132 }),
      factsBox: column(
        { w: 336, align: 'start', gap: 8 },
        {
          nameTF: label('', { w: 336, align: 'left' }),
          residueHpTF: label('', { w: 336, align: 'left' }),
          hpBar: progress({ w: 336 }),
          numTF: label('', { w: 336, align: 'left', color: Look.fadedInk }),
        },
      ),
    },
  ),
  list: list(() => GuardBodyguardItem, { h: 304, empty: '镖车无人防守' }),
  enemyBox: column(
    { gap: 12 },
    { fightTF: label(''), costBox: view(() => CostList), goBtn: button('攻击镖车', { main: true }) },
  ),
});

/** A convoy and its defenders, who have to fall before it does. Those of the player's own guild can't be attacked. */
@component('GuardInterceptView')
export class GuardInterceptView extends GuardInterceptViewH {
  private goodsId: Id = 0;
  /** To how many defenders the window's height is fitted. */
  private fittedCount: number | undefined;

  override regView(): void {
    const { GUARD_VIEW_GOODS_INFO, GUARD_MODULE_INFO, GUARD_GOODS_INFO_UPDATE, GUARD_GOODS_OVER } = GuardMsg;
    const changes = [GUARD_VIEW_GOODS_INFO, GUARD_MODULE_INFO, GUARD_GOODS_INFO_UPDATE];
    this.regViewFun(GuardModule.ins, changes, this.updateView);
    this.regViewFun(GuardModule.ins, GUARD_GOODS_OVER, (_type, ids: Id[] = []) => {
      if (ids.some((id) => isSameId(id, this.goodsId))) this.closeSelf();
    });
  }

  override onShow(): void {
    this.addClick(this.goBtn, () => reqRobConvoy(this.goodsId));
    void this.currencyBox.Show(Value.CHALLENGE_COST_CURRENCYS);
  }

  override onRefresh(goodsId: Id): void {
    this.goodsId = goodsId;
    this.fittedCount = undefined;
    this.updateView();
  }

  private updateView(): void {
    const cart = GuardModule.ins.carts.find(this.goodsId);
    if (!cart || cart.isOver) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    const canAttack = !GuardModule.ins.isOwn(cart);
    const hpShare = Math.min(1, cart.hpPer / 100);
    const members = Object.keys(cart.view?.playerInfos ?? {}).length;
    this.titleTF.text = canAttack ? '拦截镖车' : '护送队列';
    this.iconImg.skin = cartPicture(cart.guardGoodsLo?.quality ?? 0);
    this.nameTF.text = ownerOf(cart);
    this.residueHpTF.text = `剩余血量：${StringUtil.num2Per(hpShare, 2)}`;
    this.hpBar.progress = hpShare;
    this.numTF.text = `人数：${members}/${cart.guardGoodsLo?.playerGuardSize ?? 0}`;
    const rows = cart.defenders.map((defender): DefenderRow => ({ goodsId: cart.id, defender, canAttack }));
    this.list.array = rows;
    this.enemyBox.visible = this.currencyBox.visible = canAttack;
    this.fightTF.text = `我的战力 ${StringUtil.num2Wan(PlayerModule.ins.fight)}`;
    this.costBox.setCosts(Value.CHALLENGE_COST);
    this.goBtn.gray = refusalOf(cart) !== undefined;
    // Not fitted at every change, as the list is to stay where the player has scrolled it.
    if (rows.length !== this.fittedCount) fitList(this.node, this.list, canAttack ? 456 : 760);
    this.fittedCount = rows.length;
  }
}

function ownerOf({ isSystem, guardGoodsLo, info, view: seen }: ConvoyCart): string {
  if (isSystem) return systemCartName(guardGoodsLo?.quality ?? 0);
  return `${PlayerModule.ins.serverName(info.corpsId)}${seen?.corpsName ?? info.corpsIconInfo?.name ?? ''}`;
}
