import { rows } from '#tables/core/TableWriter';
import { SuperPetGalleryConfigLO } from '#tables/superPet/SuperPetGalleryConfigLO';

const NAMES = ['初识灵兽', '山野学徒', '寻踪猎手', '驯兽好手', '通灵之士', '百兽知己', '御兽宗师', '万灵之主'];

export default rows(
  SuperPetGalleryConfigLO,
  NAMES.map((name, id) => ({
    id,
    name,
    exp: (id + 1) * 40,
    fixedValues: id ? [{ type: 'ATTACK', value: id * (id + 4) * 10 }] : [],
  })),
);
