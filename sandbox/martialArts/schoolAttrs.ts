import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import { isAssistType } from '#features/martialArts/model/MartialArtsType';
import type { CardRecord } from '#features/martialArts/records';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { CultivationValueConfigLO } from '#tables/cultivation/CultivationValueConfigLO';
import { MartialArtsCampAttrConfigLO } from '#tables/martialArts/MartialArtsCampAttrConfigLO';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsFeatureConfigLO } from '#tables/martialArts/MartialArtsFeatureConfigLO';
import { MartialArtsMasteryConfigLO } from '#tables/martialArts/MartialArtsMasteryConfigLO';
import { MartialArtsResonanceConfigLO } from '#tables/martialArts/MartialArtsResonanceConfigLO';
import { MartialArtsSkinConfigLO } from '#tables/martialArts/MartialArtsSkinConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { TOGETHER_OPEN_LEVEL } from '../tables/martialArts/martialArts';
import { deployedCards, findCard, type School } from './cards';
import { bonusesOfSet, piecesOf } from './equipment';
import { tiersOf } from './trainingRefunds';

type Attrs = readonly AttrValue[];

/** Values that are added as they are, and shares of the card's own. */
interface Bonus {
  readonly fixedValues?: Attrs;
  readonly fixedValuesRate?: Attrs;
}

const TOGETHER_CARDS = 5;

const isAssist = ({ baseId }: CardRecord) => isAssistType(MartialArtsConfigLO.get(baseId)?.battleType ?? '');
const starsUpTo = (baseId: number, star: number) =>
  MartialArtsStarConfigLO.getMulti(['baseId'], [baseId]).filter((row) => row.star <= star);

/** All that the deployed cards give, with what they wear, mastery and resonance. */
export function attrsOfSchool(school: School, playerLevel: number): AttrValue[] {
  return [
    ...deployedCards(school).flatMap((card) => attrsOfCard(school, atSharedLevel(school, card, playerLevel))),
    ...[...masteriesOf(school), ...resonancesOf(school)].flatMap(({ attrs }) => attrs ?? []),
  ];
}

/** The fight power of a deployed card by itself, without what it wears. */
export function ownFightOf(school: School, cardId: number, playerLevel: number): number {
  const sums: Record<string, number> = {};
  for (const { type, value } of ownAttrsOf(atSharedLevel(school, findCard(school, cardId), playerLevel))) {
    sums[type] = (sums[type] ?? 0) + value;
  }
  return SHMonsterFighterBuilder.ins.calFight(playerLevel, sums);
}

/** A card below the level that the best five share fights as if it had that level. */
export function atSharedLevel(school: School, card: CardRecord, playerLevel: number): CardRecord {
  const shared = playerLevel >= TOGETHER_OPEN_LEVEL && !isAssist(card) ? togetherLevel(school) : 1;
  return { ...card, level: Math.max(card.level, shared) };
}

export function attrsOfHandbook({ handbooks }: School): AttrValue[] {
  return Object.entries(handbooks)
    .flatMap(([baseId, star]) => starsUpTo(Number(baseId), star))
    .flatMap(({ handbookValues }) => handbookValues ?? []);
}

/** The masteries, which count only while some card is deployed. */
export function masteriesOf(school: School) {
  const rows = deployedCards(school).length > 0 ? MartialArtsMasteryConfigLO.getAll() : [];
  return rows.filter(({ type, level }) => level <= (school.mastery2Lv[type] ?? 0));
}

/** For each type and each number of its cards that is deployed, the strongest row that the mastery allows. */
export function resonancesOf(school: School) {
  const countOf = (type: string) =>
    Object.values(isAssistType(type) ? school.assistSlot2Id : school.mainSlot2Id).filter(
      (id) => MartialArtsConfigLO.get(findCard(school, id).baseId)?.type === type,
    ).length;
  const reached = MartialArtsResonanceConfigLO.getAll()
    .filter(({ type, num, masteryLv }) => num <= countOf(type) && masteryLv <= (school.mastery2Lv[type] ?? 0))
    .sort((a, b) => a.masteryLv - b.masteryLv);
  return [...new Map(reached.map((row) => [`${row.type}_${row.num}`, row])).values()];
}

export function featuresOf({ baseId, star, stage }: CardRecord) {
  return MartialArtsFeatureConfigLO.getMulti(['baseId'], [baseId]).filter(
    (row) => row.needStar <= star && row.needStage <= stage,
  );
}

/** The present tier and those before it; none below the star at which cultivation begins. */
export function reachedTiersOf(card: CardRecord) {
  const isOpen = card.star >= CultivationValueConfigLO.CULTIVATE_STAR_CONDITION;
  return isOpen ? tiersOf(card).filter(({ level }) => level <= card.tierLv) : [];
}

export function campLevelOf({ campInfoMap }: School, card: CardRecord) {
  const { baseId = 0, level = 0 } = campInfoMap[card.id] ?? {};
  return MartialArtsCampLevelConfigLO.getMultiOne(['baseId', 'level'], [baseId, level]);
}

function togetherLevel({ vos }: School): number {
  const levels = vos.flatMap((card) => (isAssist(card) ? [] : card.level)).sort((a, b) => b - a);
  return levels.slice(0, TOGETHER_CARDS).at(-1) ?? 1;
}

function attrsOfCard(school: School, card: CardRecord): AttrValue[] {
  const own = ownAttrsOf(card);
  const bonuses: (Bonus | undefined)[] = [...bonusesOfSet(piecesOf(school, card.id)), ...campRowsOf(school, card)];
  return [
    ...own,
    ...bonuses.flatMap((bonus) => [...(bonus?.fixedValues ?? []), ...sharesOf(own, bonus?.fixedValuesRate)]),
    ...cultivationOf(card, own),
    ...(MartialArtsSkinConfigLO.get(school.wearSkinMap[card.id] ?? 0)?.wearValues ?? []),
  ];
}

function ownAttrsOf(card: CardRecord): AttrValue[] {
  const stars = starsUpTo(card.baseId, card.star);
  const stages = MartialArtsStageCostConfigLO.getAll().filter(({ id }) => id <= card.stage);
  const growth = (stars.at(-1)?.growthRate ?? []).map(({ type, value }) => ({ type, value: value * (card.level - 1) }));
  return [...[...stars, ...stages, ...featuresOf(card)].flatMap((row) => row.fixedValues ?? []), ...growth];
}

function campRowsOf(school: School, card: CardRecord) {
  const raised = school.campInfoMap[card.id]?.campAttrInfoMap ?? {};
  const steps = MartialArtsCampAttrConfigLO.getAll().filter(({ baseId, level }) => level === raised[baseId]);
  return [...steps, campLevelOf(school, card)];
}

/** The attributes of all materials that the card has ever worn, and of its tier. */
function cultivationOf(card: CardRecord, own: Attrs): AttrValue[] {
  const passed = reachedTiersOf(card);
  const tier = passed.pop();
  if (!tier) return [];
  const worn = [...passed.flatMap(({ needMaterial }) => needMaterial ?? []), ...Object.values(card.materialIds ?? {})];
  const gained = [...worn.flatMap((id) => CultivationMaterialConfigLO.get(id)?.attrs ?? []), ...(tier.attrs ?? [])];
  return [...gained, ...sharesOf([...own, ...gained], tier.addRate)];
}

function sharesOf(attrs: Attrs, rates: Attrs = []): AttrValue[] {
  return rates.flatMap((rate) =>
    attrs.flatMap(({ type, value }) => (type === rate.type ? { type, value: value * rate.value } : [])),
  );
}
