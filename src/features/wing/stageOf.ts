import { stagePicture } from '#model/quality/stage';

/** The qualities of skins count from one more than those of all other things. */
export const stageOf = (skin: { quality: number } | undefined): string => stagePicture((skin?.quality ?? 1) - 1);
