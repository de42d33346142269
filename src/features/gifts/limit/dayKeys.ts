/** The day value of the client data which keeps the mall's pop-up away. */
export const MALL_SILENCED = 'ONE_TIME_MALL_FACE_123123';
