import { component } from '#engine/scene/ClassRegistry';
import { ActivityNoticeCardItem } from '../ActivityNoticeCardItem';
import { MATCH_CALL } from './matchCall';

@component('MatchNoticeCard')
export class MatchNoticeCard extends ActivityNoticeCardItem {
  protected static override readonly summons = MATCH_CALL;
}
