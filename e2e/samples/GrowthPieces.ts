import type { Sample } from '../Sample';
import { GrowthPieces } from './ActivityPieces';

export const sample: Sample = async ({ login }) => {
  await login();
  GrowthPieces.openUI();
};
