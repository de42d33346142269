import { component } from '#engine/scene/ClassRegistry';
import { RankListView } from '#features/ranking/view/RankListView';
import { bind } from '#ui/layout/bind';

/** The best five, on the sheet that both rankings share. */
@component('BestOfBoss')
export class BestOfBoss extends bind(RankListView, {}, { frame: 'none', pad: 0, w: 328, h: 212 }) {}
