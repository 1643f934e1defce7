import type { Given } from '../../../protocol/codec';
import type { RoleSystemState } from '../../../src/net/wire/records';

const ids = [
  ...[101, 102, 103, 104, 105, 106, 107, 201, 202, 203, 204, 205, 206, 207, 208, 209, 210, 212, 215, 218],
  ...[10001, 10002, 10003, 10004, 10005, 10006, 10016, 10017, 10018, 10019, 10022, 10023, 10024, 10025, 10029],
  ...[10030, 10031, 10032, 10035, 10036, 10040, 10042, 10043, 10044, 10045, 10046, 10047, 10049, 10055, 10056],
  ...[10057, 10060, 10062, 10064, 10065, 10066, 10067, 10070, 10072, 10073, 10074, 10076, 10077, 10078, 10079],
  ...[10080, 10081, 10082, 10083, 10084, 10085, 10086, 10087, 10088, 10089, 10090, 10091, 10092, 10093, 10094],
  ...[10095, 10096, 10097, 10098, 10099, 10100, 10101, 10102, 10103],
];

/** Marks and locks that can be seen from the start, beside the dots; everything else is open and quiet. */
const states: Record<number, number> = {
  106: 9, // arenas: fighting
  203: 3, // summoning: new
  206: 8, // clan: sign-up
  10103: 2, // locked
};

export function makeSystems(): Given<RoleSystemState>[] {
  return ids.map((id) => ({ id, level: id === 10103 ? 120 : 1, state: states[id] ?? 0 }));
}
