export const FIRST_CHARGE = 401;
export const COMPANION_SALE = 402;
export const SUPER_VALUE = 1001;
export const ONE_TIME_MALL = 1101;
export const SUMMER_GIFT = 1102;
export const WEEK_GIFTS = 1201;
export const MONTH_GIFTS = 1202;
export const DAILY_GIFTS = [1203, 1204, 1205, 1206, 1207] as const;
export const NEW_SERVER_GIFTS = [1208, 1209, 1210, 1211, 1212] as const;
export const GROWTH_GIFTS = [1213, 1214, 1215] as const;
export const ONLINE_GIFT = 1301;
export const PEARL_PACKAGES = 2101;
export const JADE_PACKAGES = 2102;
export const CUSTOM_GIFT = 2901;

/** What the packages of the recharge window hold. */
export const PEARL = 4711;
export const JADE = 4712;
