import { RichText } from '#engine/text/RichText';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import type { ConfigDict } from '#tables/core/ConfigDict';
import { CorpsJobLimitLO } from '#tables/guild/CorpsJobLimitLO';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { CorpsModule } from '../CorpsModule';
import { CorpsPermissionType } from '../CorpsPermissionType';
import type { WarLine, WarRound } from './records';

const GAIN = '#299315';

/** An attribute that a side of the war has more of. */
export interface WarBonus extends AttrValue {
  /** A share, whatever the attribute itself is counted in. */
  readonly isRate: boolean;
}

type BonusMap = ConfigDict<number> | undefined;

interface BonusRow {
  readonly unitValueMap?: BonusMap;
  readonly unitRateMap?: BonusMap;
}

/** The bonuses of any row, in the table's order. */
export function bonusesOf(row: BonusRow | undefined): WarBonus[] {
  const bonuses: WarBonus[] = [];
  row?.unitValueMap?.forEach((type, value) => {
    bonuses.push({ type, value, isRate: true });
  });
  row?.unitRateMap?.forEach((type, value) => {
    bonuses.push({ type, value, isRate: PlayValuesLO.get(type)?.isRate === 1 });
  });
  return bonuses;
}

/** "生命+3%、攻击+5%" as markup, the amounts in their own colour, perhaps with the pictures of the attributes. */
export function bonusMarkup(bonuses: readonly WarBonus[], hasPictures = false): string {
  return bonuses
    .map((bonus) => `${hasPictures ? picture(bonus) : ''}${nameOf(bonus)}<color=${GAIN}>${amountOf(bonus)}</color>`)
    .join('、');
}

/** "生命：+3%" with the attribute's picture, for a list of them. */
export function bonusLine(bonus: WarBonus): string {
  return `${picture(bonus)}${nameOf(bonus)}：<color=${GAIN}>${amountOf(bonus)}</color>`;
}

const picture = ({ type }: WarBonus) => `<img src='${AttributeMgr.getProImg(type)}' width=32 height=32 />`;
const nameOf = ({ type }: WarBonus) => PlayValuesLO.get(type)?.proName ?? type;
const amountOf = ({ value, isRate }: WarBonus) => `+${AttributeMgr.toProValueStr(value, isRate, true)}`;

/** The name of a guild in the war. One without an id is a mirror. */
export function warGuildName(id: Id, name: string): string {
  return Number(id) > 0 ? name : Values.MIRROR_CORPS_NAME;
}

/** Whether the guild has won the round. A full tie is won. */
export function isRoundWon(round: WarRound): boolean {
  const { ownerObtain, opponentStar, ownerObtainScore, opponentObtainScore } = round;
  return ownerObtain === opponentStar ? ownerObtainScore >= opponentObtainScore : ownerObtain > opponentStar;
}

/** An attack in one sentence of markup, as the own guild tells it. */
export function lineMarkup({ attackCorpsId, attackerName, defendName, obtainStar, kill }: WarLine): string {
  const attacker = `<color=#cc6c32>${RichText.escape(attackerName)}</color>`;
  const defender = `<color=#2f6b57>${RichText.escape(defendName || Values.MIRROR_PLAYER_NAME)}</color>`;
  const isOwn = CorpsModule.ins.IsSameCorps(attackCorpsId);
  if (!isOwn) return kill ? `${attacker}击败了${defender}` : `${defender}成功防守了${attacker}的进攻`;
  // A lost attack earns a star, too, so the attacker comes first in any case.
  const stars = `获得了<img src='img_common_xx02' width=32 height=32 />x${obtainStar ?? 0}`;
  return `${attacker}${kill ? '击败了' : '不敌'}${defender}，${stars}`;
}

/** The ranks whose holders may place defenders, in words. */
export function permissionsDesc(): string {
  const jobs = CorpsJobLimitLO.getAll()
    .filter(({ permissions }) => permissions?.includes(CorpsPermissionType.CORPS_FORTRESS_UPDATE_DEF))
    .map(({ name }) => name);
  return `仅${jobs.join('/')}可进行布阵操作`;
}
