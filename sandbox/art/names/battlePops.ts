const STATES = { BREAK: '打断', DODGE: '闪避', GeDang: '格挡', HuDun: '护盾', XuanYun: '眩晕', YiShang: '破甲' };

export default Object.fromEntries(Object.entries(STATES).map(([state, word]) => [`img_state_${state}`, `pop_${word}`]));
