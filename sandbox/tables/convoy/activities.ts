export const CONVOY_GIFTS = 1261;
