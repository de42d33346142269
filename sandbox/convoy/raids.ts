import type { GuardBattleRecord } from '#features/convoy/records';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import type { CastMember } from '../cast/CastMember';
import { CAST, castNear } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { baseVoOf } from '../features/player';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';
import type { Guild } from '../guild/Guild';
import { GOODS } from '../tables/convoy/convoys';
import type { RoadCart } from './ConvoyRoad';

/** An attack on a cart itself takes this share of its hit points. */
const BLOW = 0.12;
/** Rivals lie in wait at these shares of the way. */
const AMBUSHES = [0.2, 0.4, 0.6, 0.8];

/** Members of the cast who would attack the guild's cart, and whose carts its members would attack. */
export function rivalsOf({ company }: Guild, level: number, count: number): CastMember[] {
  return castNear(level, count, ({ id }) => !company.seatOf(id));
}

/** One of the cast who is as strong as this guard for hire. */
export function captainOf(guardBodyId: number): CastMember {
  return CAST.at(-5 * guardBodyId) ?? refuse(ErrorCode.NOT_FOUND);
}

/** What can still be taken from a cart. */
export function prizeOf({ info }: RoadCart): number {
  const safe = (info.insurancePer / 100) * info.maxHp + (GuardGoodsConfigLO.get(info.baseId)?.lowHp ?? 0);
  return Math.max(0, info.curHp - safe);
}

/** Attacks the cart itself. */
export function strike(cart: RoadCart) {
  const { info } = cart;
  const lost = Math.min(prizeOf(cart), Math.ceil(info.maxHp * BLOW));
  info.curHp -= lost;
  const loseHpPer = lost / info.maxHp;
  const loot = amountsOf(GOODS[info.baseId - 1]?.load);
  const rewards = loot.map((each) => ({ ...each, amount: Math.ceil(each.amount * loseHpPer) }));
  return { attackWin: true, loseHpPer, rewards };
}

export function strikeAs({ baseVo }: CastMember, cart: RoadCart): void {
  cart.events.unshift({ ...strike(cart), attackerInfo: baseVo });
}

/**
 * The cast is after the cart of the player's guild too. They fight whoever stands first beside it, and then strike it.
 * `onRaid` hears of each attack, with the fight if it was against a member.
 */
export function awaitRaids(
  cart: RoadCart,
  guild: Guild,
  player: Player,
  onRaid: (battle?: GuardBattleRecord) => void,
): void {
  const { world } = player;
  const start = world.now();
  for (const [index, share] of AMBUSHES.entries()) {
    world.at(start + (cart.info.endTime - start) * share, () => {
      // The rivals are looked up again, as some may have joined the guild since.
      const raider = rivalsOf(guild, baseVoOf(player).level, AMBUSHES.length)[index];
      if (!raider) return;
      seeCast(world, raider.id);
      onRaid(raid(cart, raider));
    });
  }
}

function raid(cart: RoadCart, raider: CastMember): GuardBattleRecord | undefined {
  const { guards, members, events } = cart;
  const { baseVo: attacker } = raider;
  const [hired] = guards;
  const [defender] = members.values();
  if (hired) {
    guards.delete(hired[0]);
    events.unshift({ attackerInfo: attacker, attackWin: true, guardBodyId: hired[1] });
  } else if (defender) {
    const win = attacker.score > (defender.score ?? 0);
    if (win) members.delete(`${defender.id}`);
    events.unshift({ attackerInfo: attacker, attackWin: win, defenderInfo: defender });
    return { attacker, defender, win };
  } else if (prizeOf(cart) > 0) strikeAs(raider, cart);
  return undefined;
}
