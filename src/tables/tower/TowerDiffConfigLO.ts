import { Int, Text, table } from '../core/table';

/** The difficulties of the trial tower, the first one first. Their ids follow each other. */
export const TowerDiffConfigLO = table('TowerDiffConfigLO', { id: Int, name: Text });
