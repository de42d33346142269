import { ui } from '../../functions/ui';

export default [ui('ACTIVITY_STAR', '江湖新秀', { emblem: 'star-swirl', type: 'LEFT_IN', sort: 202 })];
