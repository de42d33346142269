// The editor has no UI id: each mode opens it through `LineupUtil`.
import './LineupModule';
import './LineupUtil';
