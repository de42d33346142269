import { Int, Text, table } from '../core/table';

/** The places where a video brings something, by their name. */
export const AdvertisementConfigLO = table('AdvertisementConfigLO', { id: Text, dailyTimes: Int });
