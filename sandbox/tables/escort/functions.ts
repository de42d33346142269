import { ui } from '../../functions/ui';

export default [ui('ESCORT', '走镖', { emblem: 'escort-cart', type: 'LEFT_IN', sort: 502 })];
