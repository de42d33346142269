import { rows } from '#tables/core/TableWriter';
import { SuperPetEgeConfigLO } from '#tables/superPet/SuperPetEgeConfigLO';
import { QUALITIES } from '../item/qualities';
import { EGGS, KINDS } from './beasts';

function hatchesOf(quality: number): string {
  const { name, color } = QUALITIES[quality] ?? {};
  const kinds = KINDS.filter((kind) => kind.quality === quality).map((kind) => kind.name);
  return `<color=${color}>${name}</color>：${kinds.join('、')}`;
}

export default rows(
  SuperPetEgeConfigLO,
  EGGS.map(({ id, quality, seconds, hatches, emblem }) => ({
    id,
    incubateTime: seconds,
    egeModelURL: `lingdan_${quality}`,
    egeImg: emblem,
    egeMask: `img_common_pzk0${quality}`,
    egeDesc: ['可能孵出：', ...[...new Set(hatches)].map(hatchesOf)].join('\n'),
  })),
);
