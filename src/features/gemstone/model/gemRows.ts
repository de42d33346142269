import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TableRow } from '#tables/core/TableRow';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import type { GemstoneInlayConfigLO } from '#tables/gemstone/GemstoneInlayConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { GemstoneQualityConfigLO } from '#tables/gemstone/GemstoneQualityConfigLO';
import { GemstoneStyleConfigLO } from '#tables/gemstone/GemstoneStyleConfigLO';
import type { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';

export type GemKind = TableRow<typeof GemstoneConfigLO>;
export type GemLevel = TableRow<typeof GemstoneLevelConfigLO>;
export type GemSlot = TableRow<typeof GemstoneInlayConfigLO>;
export type StyleLevel = TableRow<typeof GemstoneStyleConfigLO>;
export type StyleType = TableRow<typeof GemstoneStyleTypeConfigLO>;

export const GEM_REWARD = 'GEMSTONE';

/** Stacks and gems with two attributes are numbered apart; this names one among both. */
export const onlyIdOf = (id: number, isDoubleAttr = false) => `${isDoubleAttr ? 1 : 0}_${id}`;

/** What gems that can stand in for each other have in common. */
export const typeKeyOf = (type: string, level: number) => `${type}|${level}`;

export const kindOfType = (type: string) => GemstoneConfigLO.getMultiOne(['type'], [type]);

export const levelsOf = (kindId: number) => GemstoneLevelConfigLO.getMulti(['baseId'], [kindId]);

export const gemLevel = (kindId: number, level: number) =>
  GemstoneLevelConfigLO.getMultiOne(['baseId', 'level'], [kindId, level]);

export const levelBelow = ({ baseId, level }: GemLevel) => gemLevel(baseId, level - 1);

export const frameOf = (quality: number) => GemstoneQualityConfigLO.get(quality)?.icon ?? '';

export const fullNameOf = ({ level, name }: Pick<GemLevel, 'level' | 'name'>) => `${level}级${name}`;

export const gemReward = ({ id }: GemLevel, amount = 1): RewardRecord => ({ type: GEM_REWARD, code: id, amount });

export const gemstoneStyleLo = (styleId: number, level: number) =>
  GemstoneStyleConfigLO.getMultiOne(['baseId', 'level'], [styleId, level]);

export const firstStyleLevel = (styleId: number) => GemstoneStyleConfigLO.getMultiOne(['baseId'], [styleId]);
