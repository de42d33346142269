import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { MID_AUTUMN } from './activities';

export default rows(ActivityTypeConfigLO, [activity(MID_AUTUMN, 'MID_AUTUMN', 'MID_AUTUMN_WISH')]);
