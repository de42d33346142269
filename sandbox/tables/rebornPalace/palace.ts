export const PALACE = 601;
export const PALACE_GIFTS = 1232;
