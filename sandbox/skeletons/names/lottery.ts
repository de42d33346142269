import { createLibraryTower } from '../show/libraryTower';

export default { gongfa_ta: createLibraryTower };
