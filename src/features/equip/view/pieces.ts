export const BETTER_ARROW = 'img_common_jt01';
export const WORSE_ARROW = 'img_common_jt02';
