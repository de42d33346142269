import type { BeastLook } from './BeastLook';

export const MONSTERS: readonly BeastLook[] = [
  { fur: '#5d6470', shade: '#343944', belly: '#c9ccd0', mane: '#2f323b', eye: '#e2b23c', size: 1.15, isPet: false },
  { fur: '#b5793f', shade: '#6f4527', belly: '#f0dfc4', mane: '#3a2a26', eye: '#9be0c4', size: 1.25, isPet: false },
  { fur: '#7d4a4a', shade: '#4a2730', belly: '#d9b7a2', mane: '#a53a31', eye: '#ffe08a', size: 1.3, isPet: false },
  { fur: '#4f6b66', shade: '#2c4242', belly: '#c4d6c8', mane: '#24332f', eye: '#f09a5c', size: 1.15, isPet: false },
];

export const PETS: readonly BeastLook[] = [
  { fur: '#d9823f', shade: '#9c4f28', belly: '#f6ead6', mane: '#c46f32', eye: '#3f7d68', size: 0.62, isPet: true },
  { fur: '#eee6d8', shade: '#b9aa9a', belly: '#ffffff', mane: '#ddd0bf', eye: '#5b9bd8', size: 0.62, isPet: true },
  { fur: '#4a4550', shade: '#2b2830', belly: '#f0e6da', mane: '#3a3540', eye: '#e2b23c', size: 0.62, isPet: true },
  { fur: '#9fb6c9', shade: '#64809a', belly: '#f3f6f8', mane: '#86a1b8', eye: '#a774d8', size: 0.62, isPet: true },
];
