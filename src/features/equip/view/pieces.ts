import { Look } from '#ui/layout/look';

/** Text on a picture. */
export const OUTLINED = { color: Look.paper, stroke: Look.ink } as const;
export const BETTER_ARROW = 'img_common_jt01';
export const WORSE_ARROW = 'img_common_jt02';
