import { ui } from '../../functions/ui';

export default [ui('ESCORT', '走镖', { emblem: 'old-wagon', type: 'LEFT_IN', sort: 502 })];
