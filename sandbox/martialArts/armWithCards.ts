import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import { mergeSkillMaps, type SkillLevels, skillRows } from '#features/martialArts/model/skillMaps';
import type { CardRecord } from '#features/martialArts/records';
import { MartialArtsBondConfigLO } from '#tables/martialArts/MartialArtsBondConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MartialArtsZhaoShiStageConfigLO } from '#tables/martialArts/MartialArtsZhaoShiStageConfigLO';
import { addAttrs } from '../battles/addAttrs';
import type { Fighter } from '../battles/heroFighter';
import { findCard, type School } from './cards';
import { atSharedLevel, campLevelOf, featuresOf, masteriesOf, reachedTiersOf, resonancesOf } from './schoolAttrs';

/** The normal attack of a player without a footwork card, which would bring one. */
const BARE_ATTACK = 'DAO_NORMAL';

/** Lets the player fight with the deployed cards, in the order of the slots, and with bonds, mastery and resonance. */
export function armWithCards(school: School, fighter: Fighter): void {
  const [main] = fighter.units;
  const slots = [...Object.entries(school.mainSlot2Id), ...Object.entries(school.assistSlot2Id)];
  main.battleMAInfoVos = slots.flatMap(([slotId, id]) => {
    const card = findCard(school, id);
    const star = MartialArtsStarConfigLO.getMultiOne(['baseId', 'star'], [card.baseId, card.star]);
    if (!star) return [];
    const art = MartialArtsConfigLO.get(card.baseId);
    const camp = school.campInfoMap[id];
    return {
      ...SHMonsterFighterBuilder.ins.buildBattleSkill(star, art, Number(slotId), undefined),
      ...learn(fighter, [...skillsOf(school, card), art?.skillTag2Lv]),
      id,
      level: atSharedLevel(school, card, main.unitModelInfo.level ?? 1).level,
      campId: camp?.baseId ?? -1,
      campLevel: camp?.level ?? -1,
    };
  });
  if (!main.battleMAInfoVos.some(({ skillIds }) => skillIds?.includes(BARE_ATTACK))) main.skillIds = [BARE_ATTACK];
  const { initIds, passiveIds } = learn(fighter, [
    ...masteriesOf(school).map((row) => row.skillTag2Lv),
    ...resonancesOf(school).map((row) => row.skillTags2Lv),
  ]);
  Object.assign(main, { initEffectIds: initIds, passiveIds });
  const kinds = main.battleMAInfoVos.map(({ baseId }) => baseId);
  const bonds = MartialArtsBondConfigLO.getAll().filter(({ bondIds }) =>
    bondIds?.every((kind) => kinds.includes(kind)),
  );
  addAttrs(
    fighter,
    bonds.flatMap(({ attrs }) => attrs ?? []),
  );
  fighter.maDeployInfo = { mainSlot2MaId: school.mainSlot2Id, assistSlot2Id: school.assistSlot2Id };
}

/** The skills of the features, stars, tiers and camp that a card has reached, and of the moves that it wears. */
function skillsOf(school: School, card: CardRecord): SkillLevels[] {
  const stars = MartialArtsStarConfigLO.getMulti(['baseId'], [card.baseId]).filter(({ star }) => star <= card.star);
  const moves = Object.values(school.zhaoShiInfoMap)
    .filter(({ maId }) => maId === card.id)
    .flatMap(({ zhaoShiId, stage }) => [
      MartialArtsZhaoShiConfigLO.get(zhaoShiId),
      MartialArtsZhaoShiStageConfigLO.getMultiOne(['baseId', 'stage'], [zhaoShiId, stage]),
    ]);
  const rows = [...featuresOf(card), ...stars, ...reachedTiersOf(card), campLevelOf(school, card), ...moves];
  return rows.map((row) => row?.skillTag2Lv);
}

/** Adds skills. Their attributes hold only in battles that the server sets up, and are no part of the fight power. */
function learn(fighter: Fighter, sources: readonly SkillLevels[]) {
  const skills = skillRows(mergeSkillMaps(sources));
  addAttrs(
    fighter,
    skills.flatMap((skill) => skill.fixedValues ?? []),
  );
  return {
    initIds: skills.flatMap((skill) => skill.initIds ?? []),
    skillIds: skills.flatMap((skill) => skill.skillIds ?? []),
    passiveIds: [...new Set(skills.flatMap((skill) => skill.passiveIds ?? []))],
  };
}
