import { refineMasterOf } from '#features/martialArts/model/refineMaster';
import type { CardRecord, EquipRecord } from '#features/martialArts/records';
import { MartialArtsEquipAttrsConfigLO } from '#tables/martialArts/MartialArtsEquipAttrsConfigLO';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsEquipRefineConfigLO } from '#tables/martialArts/MartialArtsEquipRefineConfigLO';
import { MartialArtsEquipStageConfigLO } from '#tables/martialArts/MartialArtsEquipStageConfigLO';
import { MartialArtsEquipStageFixedValueConfigLO } from '#tables/martialArts/MartialArtsEquipStageFixedValueConfigLO';
import { MartialArtsEquipSuitConfigLO } from '#tables/martialArts/MartialArtsEquipSuitConfigLO';
import { MartialArtsEquipValueConfigLO } from '#tables/martialArts/MartialArtsEquipValueConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { findCard, type School } from './cards';

export const kindOf = ({ baseId }: Pick<EquipRecord, 'baseId'>) =>
  MartialArtsEquipConfigLO.get(baseId) ?? refuse(ErrorCode.NOT_FOUND);

export const findPiece = (school: School, id: number) =>
  school.equipVos.find((piece) => piece.id === id) ?? refuse('招式不存在');

export const piecesOf = (school: School, cardId: number) => school.equipVos.filter(({ wearId }) => wearId === cardId);

export function addPiece(school: School, baseId: number): EquipRecord {
  const piece = { id: ++school.lastId, baseId: kindOf({ baseId }).id, level: 0, exp: 0, stage: 0 };
  school.equipVos.push(piece);
  return piece;
}

/** All of these pieces, if they are different ones and nobody wears them. */
export function findFree(school: School, ids: readonly number[]): EquipRecord[] {
  const pieces = [...new Set(ids)].map((id) => findPiece(school, id));
  if (pieces.length < ids.length) refuse(ErrorCode.NOT_ENOUGH);
  if (pieces.some(({ wearId }) => wearId)) refuse('穿戴中的招式不可消耗');
  return pieces;
}

export function removePieces(school: School, pieces: readonly EquipRecord[]): void {
  school.equipVos = school.equipVos.filter((piece) => !pieces.includes(piece));
}

export function takeOff(school: School, piece: EquipRecord): void {
  if (piece.wearId) delete findCard(school, piece.wearId).equipIds?.[kindOf(piece).type];
  delete piece.wearId;
}

export function wear(school: School, card: CardRecord, piece: EquipRecord): void {
  const { type } = kindOf(piece);
  takeOff(school, piece);
  const before = card.equipIds?.[type];
  if (before) takeOff(school, findPiece(school, before));
  card.equipIds = { ...card.equipIds, [type]: piece.id };
  piece.wearId = card.id;
}

function curveOf(piece: EquipRecord) {
  const { quality, type } = kindOf(piece);
  return MartialArtsEquipRefineConfigLO.getMulti(['quality', 'type'], [quality, type]);
}

export const isFullyRefined = (piece: EquipRecord) => piece.level >= (curveOf(piece).at(-1)?.level ?? 0);

export const totalExpOf = (piece: EquipRecord) =>
  curveOf(piece).reduce((sum, row) => (row.level < piece.level ? sum + row.exp : sum), piece.exp ?? 0);

export function addExp(piece: EquipRecord, amount: number): void {
  let exp = (piece.exp ?? 0) + amount;
  for (const row of curveOf(piece).slice(0, -1)) {
    if (row.level !== piece.level || exp < row.exp) continue;
    exp -= row.exp;
    piece.level++;
  }
  piece.exp = exp;
}

export const stageRow = (piece: EquipRecord, stage = piece.stage) =>
  MartialArtsEquipStageConfigLO.getMultiOne(['quality', 'stage'], [kindOf(piece).quality, stage]);

/** A stage that opens no new extra attribute raises the weakest. */
export function addStage(piece: EquipRecord): void {
  piece.stage++;
  const held = piece.equipAttrs ?? [];
  const spare = MartialArtsEquipAttrsConfigLO.getMulti(['level'], [1]).filter(({ type }) =>
    held.every(({ fixedValue }) => fixedValue !== type),
  );
  const fresh = spare[piece.id % spare.length];
  if (
    fresh &&
    stageRow(piece)?.attrsAdd &&
    held.length < MartialArtsEquipValueConfigLO.MARTIAL_ARTS_EQUIP_ATTRS_LIMIT
  ) {
    piece.equipAttrs = [...held, { fixedValue: fresh.type, level: 1 }];
    return;
  }
  const [weakest] = [...held].sort((a, b) => a.level - b.level);
  if (weakest) weakest.level++;
}

/** The attributes of a piece by its kind, level and stage, and its extra ones. */
function attrsOfPiece(piece: EquipRecord) {
  const kind = kindOf(piece);
  const level = curveOf(piece).find((row) => row.level === piece.level);
  const stage = MartialArtsEquipStageFixedValueConfigLO.getMultiOne(
    ['quality', 'stage', 'type'],
    [kind.quality, piece.stage, kind.type],
  );
  const extras = (piece.equipAttrs ?? []).flatMap(({ fixedValue = '', level }) =>
    MartialArtsEquipAttrsConfigLO.getMulti(['type', 'level'], [fixedValue, level]),
  );
  return [
    ...[kind, level, stage].flatMap((row) => row?.fixedValues ?? []),
    ...extras.map(({ type, fixValue }) => ({ type, value: fixValue })),
  ];
}

/** What the pieces of one card give, their suits, and their refine master. */
export function bonusesOfSet(pieces: readonly EquipRecord[]) {
  const suits = MartialArtsEquipSuitConfigLO.getAll().filter(
    ({ suit, num }) => num <= pieces.filter((piece) => kindOf(piece).suit === suit).length,
  );
  return [{ fixedValues: pieces.flatMap(attrsOfPiece) }, ...suits, refineMasterOf(pieces)];
}
