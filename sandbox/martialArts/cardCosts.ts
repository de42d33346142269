import type { CardRecord, UpStarCostParam } from '#features/martialArts/records';
import type { TableRow } from '#tables/core/TableRow';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { findCard, isDeployed, type School } from './cards';

/** Material above this star is made of cards of this star. */
const BASE_STAR = 5;
const STAND_IN = 'MARTIAL_ARTS_UPGRADE_STAR_MATERIALS';
const ASSIST_TYPES = ['QING_GONG', 'XIN_FA'];

type StarRow = TableRow<typeof MartialArtsStarConfigLO>;

/** One card that is asked for. A `baseId` of 0 and an empty `type` mean any. */
interface Need {
  star: number;
  baseId: number;
  type: string;
}

/** A card, or an item that stands in for one. An item of no type does for all types. */
interface Material extends Need {
  pick: UpStarCostParam;
  /** Whether it only pays for needs that name its kind. */
  isSpared?: boolean;
}

function cardMaterial({ id, baseId, star }: CardRecord): Material {
  const type = MartialArtsConfigLO.get(baseId)?.type ?? '';
  return { pick: { martialArtsId: id, itemId: null }, star, baseId, type };
}

function itemMaterial(itemId: number): Material {
  const item = ItemConfigLO.get(itemId);
  const [star, type = ''] = item?.useType === STAND_IN ? item.useContent.split(',') : refuse('材料不符');
  return { pick: { martialArtsId: 0, itemId }, star: Number(star), baseId: 0, type };
}

function fits(material: Material, { star, baseId, type }: Need): boolean {
  if (star && material.star !== star) return false;
  if (baseId) return material.baseId === baseId;
  const areAssists = ASSIST_TYPES.includes(type) && ASSIST_TYPES.includes(material.type);
  return !material.isSpared && (!type || !material.type || material.type === type || areAssists);
}

/** The choosiest needs are served first, each with the first material that fits. */
function serve(needs: readonly Need[], materials: readonly Material[]) {
  const rank = ({ baseId, type }: Need) => (baseId ? 0 : type ? 1 : 2);
  const left = [...materials];
  const used: Material[] = [];
  const open: Need[] = [];
  for (const need of [...needs].sort((a, b) => rank(a) - rank(b))) {
    const index = left.findIndex((material) => fits(material, need));
    if (index < 0) open.push(need);
    else used.push(...left.splice(index, 1));
  }
  return { used, left, open };
}

export function needsOf(rows: readonly StarRow[]): Need[] {
  return rows.flatMap((row) => row.upStarCosts ?? []).flatMap((cost) => Array.from({ length: cost.count }, () => cost));
}

/** The rows that lead a kind from one star to another; fewer if it ends before. */
export function rowsBetween(baseId: number, fromStar: number, toStar: number): StarRow[] {
  return MartialArtsStarConfigLO.getMulti(['baseId'], [baseId]).filter(({ star }) => star >= fromStar && star < toStar);
}

/** The needs that the picks leave open. A pick that nothing asks for is refused. */
export function openNeeds(school: School, needs: readonly Need[], picks: readonly UpStarCostParam[]): Need[] {
  const materials = picks.map(({ martialArtsId, itemId }) =>
    itemId ? itemMaterial(itemId) : cardMaterial(findCard(school, martialArtsId ?? 0)),
  );
  const { left, open } = serve(needs, materials);
  return left.length > 0 ? refuse('材料不符') : open;
}

const canReach = (baseId: number, star: number) =>
  !!MartialArtsStarConfigLO.getMultiOne(['baseId', 'star'], [baseId, star]);

/** What the server may spend unasked: cards that can't rise, then items, then the other plain cards. */
export function spareMaterials(school: School, itemIds: readonly number[], keptIds: readonly number[]): Material[] {
  const isPlain = ({ id, star, level, tierLv, materialIds = {} }: CardRecord) =>
    star === BASE_STAR &&
    level === 1 &&
    !tierLv &&
    Object.keys(materialIds).length === 0 &&
    !school.campInfoMap[id] &&
    !isDeployed(school, id) &&
    !keptIds.includes(id);
  const cards = school.vos
    .filter(isPlain)
    .map((card) => ({ ...cardMaterial(card), isSpared: !!MartialArtsConfigLO.get(card.baseId)?.isGreat }));
  const items = itemIds.filter((id) => ItemConfigLO.get(id)?.useType === STAND_IN).map(itemMaterial);
  const canRise = ({ baseId }: Material) => canReach(baseId, BASE_STAR + 1);
  return [...cards.filter((card) => !canRise(card)), ...items, ...cards.filter(canRise)];
}

/** Meets the needs from the spares. A high card is made of the most plentiful kind; its `rows` have to be paid too. */
export function makeUp(needs: readonly Need[], spares: readonly Material[]) {
  const isHigh = ({ star }: Need) => star > BASE_STAR;
  const low = needs.filter((need) => !isHigh(need));
  const high = needs.filter(isHigh);
  const rows: StarRow[] = [];
  // Making one card may ask for further high ones, which join the list while it is walked.
  for (const need of high) {
    const bases = serve(low, spares).left.filter(
      (card) => canReach(card.baseId, need.star) && fits(card, { ...need, star: BASE_STAR }),
    );
    const countOf = (kind: number) => bases.filter(({ baseId }) => baseId === kind).length;
    const kinds = [...new Set(bases.map(({ baseId }) => baseId))].sort((a, b) => countOf(b) - countOf(a));
    const ways = kinds.map((baseId) => {
      const chain = rowsBetween(baseId, BASE_STAR, need.star);
      const all = [{ star: BASE_STAR, baseId, type: '' }, ...needsOf(chain)];
      return { chain, high: all.filter(isHigh), low: all.filter((each) => !isHigh(each)) };
    });
    const way =
      ways.find((each) => serve([...low, ...each.low], spares).open.length === 0) ?? refuse(ErrorCode.NOT_ENOUGH);
    rows.push(...way.chain);
    low.push(...way.low);
    high.push(...way.high);
  }
  const { used, open } = serve(low, spares);
  return open.length > 0 ? refuse(ErrorCode.NOT_ENOUGH) : { picks: used.map(({ pick }) => pick), rows };
}
