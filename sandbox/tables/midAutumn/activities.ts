export const MID_AUTUMN = 3001;
