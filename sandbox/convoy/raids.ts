import type { GuardBattleRecord, GuardGoodsEventRecord } from '#features/convoy/records';
import { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import type { CastMember } from '../cast/CastMember';
import { castNear } from '../cast/cast';
import { baseVoOf } from '../features/player';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';
import type { Guild } from '../guild/Guild';
import { GOODS } from '../tables/convoy/convoys';
import { type RoadCart, roadOf } from './ConvoyRoad';

/** An attack on a cart itself takes this share of its hit points. */
const BLOW = 0.12;
/** Rivals lie in wait at these shares of the way. */
const AMBUSHES = [0.2, 0.4, 0.6, 0.8];

/** What can still be taken from a cart. */
export function prizeOf({ info }: RoadCart): number {
  const safe = (info.insurancePer / 100) * info.maxHp + (GuardGoodsConfigLO.get(info.baseId)?.lowHp ?? 0);
  return Math.max(0, info.curHp - safe);
}

/** The cart itself is attacked. */
export function strike(cart: RoadCart) {
  const { info } = cart;
  const lost = Math.min(prizeOf(cart), Math.ceil(info.maxHp * BLOW));
  info.curHp -= lost;
  const loot = amountsOf(GOODS[info.baseId - 1]?.load);
  const rewards = loot.map((each) => ({ ...each, amount: Math.ceil(each.amount * BLOW) }));
  return { attackWin: true, loseHpPer: lost / info.maxHp, rewards };
}

/**
 * The cast is after the cart of the player's guild too. They fight whoever stands first beside it, and then strike it.
 * `onDuel` hears of each fight against a member.
 */
export function awaitRaids(cart: RoadCart, guild: Guild, player: Player, onDuel: (battle: GuardBattleRecord) => void) {
  const { world } = player;
  const start = world.now();
  const raiders = castNear(baseVoOf(player).level, AMBUSHES.length);
  for (const [index, raider] of raiders.entries()) {
    world.at(start + (cart.info.endTime - start) * (AMBUSHES[index] ?? 1), () => {
      cart.events.unshift({ ...raid(cart, raider, onDuel), attackerInfo: raider.baseVo });
      const record = roadOf(world)
        .of(guild)
        .records.find(({ goodsId }) => goodsId === cart.info.id);
      if (record) record.curHp = cart.info.curHp;
      guild.company.push(Idx.MODULE, Idx.PUSH_GUARD_GOODS_INFO_VO, cart.info);
    });
  }
}

function raid(
  cart: RoadCart,
  { baseVo: attacker }: CastMember,
  onDuel: (battle: GuardBattleRecord) => void,
): Omit<GuardGoodsEventRecord, 'attackerInfo'> {
  const { guards, members, info } = cart;
  const [hired] = guards;
  const [defender] = members.values();
  if (hired) {
    guards.delete(hired[0]);
    info.monsterSize = guards.size;
    return { attackWin: true, guardBodyId: hired[1], loseHpPer: 0 };
  }
  if (!defender) return strike(cart);
  const win = attacker.score > (defender.score ?? 0);
  if (win) members.delete(`${defender.id}`);
  onDuel({ attacker, defender, win });
  return { attackWin: win, defenderInfo: defender, loseHpPer: 0 };
}
