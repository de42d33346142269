import { createShow } from '../show/createShow';
import { rollingDie } from '../show/dice';

export default { shaizi_10: () => createShow(rollingDie()) };
