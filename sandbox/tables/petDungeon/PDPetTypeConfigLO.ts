import { rows } from '#tables/core/TableWriter';
import { PDPetTypeConfigLO } from '#tables/petDungeon/PDPetTypeConfigLO';
import { KINDS } from '../superPet/beasts';

/** The rarer the pet, the more it carries. The cat carries nothing. */
export default rows(
  PDPetTypeConfigLO,
  KINDS.filter(({ name }) => name !== '狸花').map(({ id, quality, name, skill }) => ({
    id,
    addPackSize: quality - 1,
    desc: `${name}随行，可多带回<color=#c8452a>${quality - 1}</color>件奖励，“${skill}”还会提高你在秘境中的伤害。`,
  })),
);
