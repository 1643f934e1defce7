import type { XmwarCityInfo, XmwarMemberInfo } from '../../net/wire/records';

/** How far the war is. */
export const [DEPLOYMENT, BATTLE] = [2, 3];
/** What a city is. */
export const [CAMP, LARGE, , MINE] = [0, 1, 2, 10];
/** What goes on in a city. */
export const [CALM, FIGHTING, CLOSED, GUARDED] = [0, 1, 2, 3];
export const MEMBER = 3;

export const posts = ['', '掌门', '长老', '成员'];
/** Outlines, by side. */
export const sideColors = ['', '#5c2622', '#664313', '#3c4c65'];

/** The war as the player's clan sees it. */
export const XmWarState = {
  STATE: 0,
  /** The own side. */
  MYPOS: 0,
  /** What the player is in his clan. */
  POST: 1,
};

export const isOwn = ({ pos }: XmwarCityInfo) => pos === XmWarState.MYPOS;

/** In the deployment only the own cities count. */
export const isGrey = (city: XmwarCityInfo) => XmWarState.STATE === DEPLOYMENT && !isOwn(city);

export const hasRoom = ({ cnt, maxCnt }: XmwarCityInfo) => cnt < maxCnt;

/** Whether the player can fight those in the city. */
export const isTarget = (city: XmwarCityInfo) => XmWarState.STATE === BATTLE && !isOwn(city) && city.state <= FIGHTING;

/** How full the bars of a garrison are: large ones have two, each for half of the teams. */
export function garrisonShares({ cnt, maxCnt }: Pick<XmwarCityInfo, 'cnt' | 'maxCnt'>) {
  const full = (share: number) => Math.max(0, Math.min(1, share)) || 0;
  if (maxCnt <= 5) return [full(cnt / maxCnt)];
  const half = maxCnt / 2;
  return [full(cnt / half), full((cnt - half) / half)];
}

/** The side that neither holds the city nor is the player's. */
export const thirdSide = (owner: number) => [1, 2, 3].find((side) => side !== owner && side !== XmWarState.MYPOS) ?? 0;

export const cityPicture = ({ lv, pos, icon }: XmwarCityInfo) =>
  `res/image/com/xmwarcity/${lv === MINE ? icon : `${lv || ''}${pos}`}.png`;

/** A player may have several teams. */
export const teamKey = ({ uuid, teamIndex }: XmwarMemberInfo) => uuid + teamIndex;
