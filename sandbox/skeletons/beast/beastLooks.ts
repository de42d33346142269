import { pickFor } from '../looks';
import type { BeastLook } from './BeastLook';

const MONSTERS: readonly BeastLook[] = [
  { fur: '#5d6470', shade: '#343944', belly: '#c9ccd0', mane: '#2f323b', eye: '#e2b23c', size: 1.15, isPet: false },
  { fur: '#b5793f', shade: '#6f4527', belly: '#f0dfc4', mane: '#3a2a26', eye: '#9be0c4', size: 1.25, isPet: false },
  { fur: '#7d4a4a', shade: '#4a2730', belly: '#d9b7a2', mane: '#a53a31', eye: '#ffe08a', size: 1.3, isPet: false },
  { fur: '#4f6b66', shade: '#2c4242', belly: '#c4d6c8', mane: '#24332f', eye: '#f09a5c', size: 1.15, isPet: false },
];

const beast = (fur: string, shade: string, belly: string, mane: string, eye: string, size: number): BeastLook => {
  return { fur, shade, belly, mane, eye, size, isPet: false };
};

const KNOWN_MONSTERS: Readonly<Record<string, BeastLook>> = {
  monster_wolf: beast('#6a717e', '#3d434f', '#d3d6d8', '#3a3e49', '#e2b23c', 1),
  monster_boar: { ...beast('#6f5140', '#43302a', '#a98a70', '#2e2422', '#e8603c', 1), kind: 'boar' },
  monster_tiger: { ...beast('#e09336', '#b0622a', '#f8ecd4', '#f3e3c4', '#9be0c4', 1.15), kind: 'tiger' },
  monster_bear: { ...beast('#4a3c38', '#2b2324', '#a38668', '#3a2f2d', '#e2b23c', 1.3), kind: 'bear' },
  monster_jackal: beast('#a5562f', '#63321f', '#f0d9ae', '#3f2620', '#ffe08a', 0.95),
  monster_wolf_king: beast('#463434', '#251b1e', '#b08a68', '#b23a2e', '#ffd34a', 1.6),
  monster_snow_tiger: { ...beast('#eef1f4', '#a5b2c6', '#ffffff', '#d5dde8', '#4aa8f0', 1.2), kind: 'tiger' },
  monster_ghost_wolf: beast('#5a8fa6', '#2f4f70', '#c9f4f0', '#9be8e6', '#ffffff', 1.1),
};

export function monsterLookOf(name: string): BeastLook {
  return KNOWN_MONSTERS[name] ?? pickFor(name, MONSTERS);
}

const pet = (fur: string, shade: string, belly: string, mane: string, eye: string): BeastLook => {
  return { fur, shade, belly, mane, eye, size: 0.62, isPet: true };
};

const PETS: Readonly<Record<string, BeastLook>> = {
  pet_fox: pet('#d9823f', '#9c4f28', '#f6ead6', '#c46f32', '#3f7d68'),
  pet_marten: pet('#eee6d8', '#b9aa9a', '#ffffff', '#ddd0bf', '#5b9bd8'),
  pet_night: pet('#4a4550', '#2b2830', '#f0e6da', '#3a3540', '#e2b23c'),
  pet_mastiff: pet('#9fb6c9', '#64809a', '#f3f6f8', '#86a1b8', '#a774d8'),
  pet_cat: { ...pet('#a89a84', '#6f6454', '#f3ead8', '#f3ead8', '#7fb069'), kind: 'tiger' },
  pet_tiger: { ...pet('#efa92f', '#b0622a', '#f8ecd4', '#f3e3c4', '#ffd34a'), kind: 'tiger' },
  pet_panda: { ...pet('#f4f1ea', '#2b2830', '#ffffff', '#2b2830', '#7fb069'), kind: 'bear', legs: '#3a3540' },
  pet_deer: { ...pet('#f0d7c0', '#c98f85', '#fffaf0', '#6fb7b0', '#d86a9a'), kind: 'deer', antlers: '#8fd0c6' },
  pet_qilin: { ...pet('#d2452f', '#8a2420', '#ffe2a8', '#f5b63a', '#ffd34a'), antlers: '#f5d06a' },
  pet_baize: { ...pet('#f6f8fa', '#a5b2c6', '#ffffff', '#58b0a8', '#4aa8f0'), antlers: '#e6c15a' },
  pet_chihu: pet('#d9823f', '#9c4f28', '#f6ead6', '#c46f32', '#3f7d68'),
  pet_xuediao: pet('#f1ede6', '#b4b0b8', '#ffffff', '#dcd8dc', '#5b9bd8'),
  pet_xuanmao: pet('#4a4550', '#2b2830', '#f0e6da', '#3a3540', '#e2b23c'),
  pet_lingli: pet('#8cc2a8', '#4f8a74', '#f3f8ee', '#6aa98c', '#c9742c'),
  pet_jinni: pet('#e8bd4e', '#b0802a', '#fdf3d0', '#b23a2e', '#2f8f8a'),
  pet_tianhu: pet('#b79ad8', '#7d5a9e', '#fbf4ff', '#f3e9ff', '#d8483a'),
};

export function petLookOf(name: string): BeastLook {
  return PETS[name] ?? pickFor(name, Object.values(PETS));
}
