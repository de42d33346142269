import { ui } from '#sandbox/functions/ui';

export default [ui('MAINLINE_PASS_ENTER', '关卡', { emblem: 'mountain-road', type: 'More', sort: 70 })];
