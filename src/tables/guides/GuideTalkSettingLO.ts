import { Int, table } from '../core/table';

/** Plots that are played before the hand first points at a step of a guide. Steps count from 0. */
export const GuideTalkSettingLO = table('GuideTalkSettingLO', { id: Int, guideId: Int, step: Int, plotId: Int });
