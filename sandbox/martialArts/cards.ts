import type { CardRecord, MartialArtsLoginInfo } from '#features/martialArts/records';
import { sendMail } from '../features/mail';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { merged } from '../game/records';
import { MARTIAL_ARTS } from '../tables/martialArts/martialArts';
import { levelRefund } from './refunds';
import { campRefund, cultivationRefund } from './trainingRefunds';

/** What the server keeps of a player's martial arts. It is also their login data. */
export interface School extends MartialArtsLoginInfo {
  lastId: number;
}

export function addCard(school: School, baseId: number, more: Partial<CardRecord> = {}): CardRecord {
  const star = MARTIAL_ARTS.find(({ id }) => id === baseId)?.star ?? refuse(ErrorCode.NOT_FOUND);
  const card = { id: ++school.lastId, baseId, level: 1, stage: 1, star, tierLv: 0, ...more };
  school.vos.push(card);
  noteStar(school, card);
  return card;
}

export function noteStar({ historyStars }: School, { baseId, star }: CardRecord): void {
  historyStars[baseId] = Math.max(historyStars[baseId] ?? 0, star);
}

export function findCard(school: School, id: number): CardRecord {
  return school.vos.find((card) => card.id === id) ?? refuse('功法不存在');
}

/** The main slots, then the assist slots. */
export function deployedCards(school: School): CardRecord[] {
  return [school.mainSlot2Id, school.assistSlot2Id].flatMap(Object.values).map((id) => findCard(school, id));
}

export function isDeployed({ mainSlot2Id, assistSlot2Id }: School, id: number): boolean {
  return Object.values(mainSlot2Id).includes(id) || Object.values(assistSlot2Id).includes(id);
}

/** Takes all of these cards away, or refuses. What they wore is free again; what was put into them comes by mail. */
export function spendCards(school: School, ids: readonly number[], player: Player): CardRecord[] {
  const cards = [...new Set(ids)].map((id) => findCard(school, id));
  if (cards.length < ids.length) refuse(ErrorCode.NOT_ENOUGH);
  if (ids.some((id) => isDeployed(school, id))) refuse('上阵的功法不可消耗');
  school.vos = school.vos.filter((card) => !cards.includes(card));
  for (const move of Object.values(school.zhaoShiInfoMap)) if (move.maId && ids.includes(move.maId)) move.maId = null;
  for (const piece of school.equipVos) if (piece.wearId && ids.includes(piece.wearId)) delete piece.wearId;
  const refundOf = (card: CardRecord) => [
    ...levelRefund(card),
    ...cultivationRefund(card),
    ...campRefund(school, card),
  ];
  const rewards = merged(cards.flatMap(refundOf));
  if (rewards.length > 0) {
    sendMail(player, {
      title: '功法重生',
      content: '功法已作他用，其升级、升阶、潜修与正邪培养所耗悉数奉还，突破所耗功法除外。',
      rewards,
    });
  }
  player.tell('MARTIAL_ARTS_SPENT', cards.length);
  return cards;
}
