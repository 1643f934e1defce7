import { getLang } from '../LangManager';
import { getChineseNum } from './number';

const DAY = 86400;
const HOUR = 3600;

/** Whole days, hours, minutes and seconds of a duration in seconds. */
function unitsOf(duration: number) {
  const seconds = Math.floor(duration);
  return {
    days: Math.floor(seconds / DAY),
    hours: Math.floor((seconds % DAY) / HOUR),
    minutes: Math.floor((seconds % HOUR) / 60),
    seconds: seconds % 60,
  };
}

/** At least two digits. */
export function addZero(value: number) {
  return value < 10 ? `0${value}` : String(value);
}

const clock = (...fields: number[]) => fields.map(addZero).join(':');

/**
 * A moment, in seconds since 1970, as the device's local time: 1 and 9 hh:mm:ss, 2 MM/DD hh:mm:ss, 3 Y-MM-DD,
 * 4 3月5日, 5 Y-MM-DD hh:mm:ss, 6 hh:mm, 7 03月05日 hh:mm, 8 三月五日.
 */
export function toClockDate(stamp: number, mode = 1) {
  const date = new Date(stamp * 1000);
  const month = date.getMonth() + 1;
  const day = date.getDate();
  const hoursMinutes = clock(date.getHours(), date.getMinutes());
  const time = clock(date.getHours(), date.getMinutes(), date.getSeconds());
  const fullDate = `${date.getFullYear()}-${addZero(month)}-${addZero(day)}`;
  const inWords = (format: (value: number) => string) => format(month) + getLang('月') + format(day) + getLang('日');
  switch (mode) {
    case 1:
    case 9:
      return time;
    case 2:
      return `${addZero(month)}/${addZero(day)} ${time}`;
    case 3:
      return fullDate;
    case 4:
      return inWords(String);
    case 5:
      return `${fullDate} ${time}`;
    case 6:
      return hoursMinutes;
    case 7:
      return `${inWords(addZero)} ${hoursMinutes}`;
    case 8:
      return inWords(getChineseNum);
    default:
      return '';
  }
}

/** 1天2时, 2小时, or 小于1小时. */
export function toDayHour(duration: number) {
  const { days, hours } = unitsOf(duration);
  if (days > 0) return getLang('{1}天{2}时', [days, hours]);
  return hours > 0 ? getLang('{1}小时', [hours]) : getLang('小于1小时');
}

/** 1天2时, 2小时3分, 2小时, or 3分钟. */
export function toDayHour2(duration: number) {
  const { days, hours, minutes } = unitsOf(duration);
  if (days > 0) return getLang('{1}天{2}时', [days, hours]);
  if (!hours) return getLang('{1}分钟', [minutes]);
  return minutes ? getLang('{1}小时{2}分', [hours, minutes]) : getLang('{1}小时', [hours]);
}

/** 5:07; whole hours are left out. */
export function toClockMS(duration: number) {
  const { minutes, seconds } = unitsOf(duration);
  return `${minutes}:${addZero(seconds)}`;
}

/** 01:05:07 or, within the hour, 05:07; whole days are left out. */
export function toClockHMS(duration: number) {
  const { hours, minutes, seconds } = unitsOf(duration);
  return hours ? clock(hours, minutes, seconds) : clock(minutes, seconds);
}

/** 26:05:07. */
export function toClockHMS2(duration: number) {
  const { days, hours, minutes, seconds } = unitsOf(duration);
  return clock(days * 24 + hours, minutes, seconds);
}

/** The two largest units of a duration in seconds: 1天2时, 2时3分, 3分4秒, or 4秒. */
export function toDateTwo2(duration: number) {
  const { days, hours, minutes, seconds } = unitsOf(duration);
  if (days > 0) return getLang('{1}天{2}时', [days, hours]);
  if (hours > 0) return getLang('{1}时{2}分', [hours, minutes]);
  return minutes > 0 ? getLang('{1}分{2}秒', [minutes, seconds]) : getLang('{1}秒', [seconds]);
}

/** The same from milliseconds. */
export function toDateTwo(milliseconds: number) {
  return toDateTwo2(milliseconds / 1000);
}

/** How long ago something was: 3天前, 2小时前, 5分钟前, 4秒前. Nothing for this very second. */
export function toClockHMSBefore(elapsed: number) {
  const { days, hours, minutes, seconds } = unitsOf(elapsed);
  if (days > 0) return getLang('{1}天前', [days]);
  if (hours > 0) return getLang('{1}小时前', [hours]);
  if (minutes > 0) return getLang('{1}分钟前', [minutes]);
  return seconds > 0 ? getLang('{1}秒前', [seconds]) : '';
}

/** The moment, in ms, that lies so many seconds ahead; -1, no countdown, for 0 seconds. */
export function getStamp(seconds: number) {
  return getStamp2(seconds, 0);
}

/** The same with some seconds more, so that the server's time is over before ours. */
export function getStamp2(seconds: number, extra = 1) {
  return seconds === 0 ? -1 : Date.now() + (seconds + extra) * 1000;
}

/**
 * The end of a phase that is always followed by another one: its last second may be told as 0 seconds, and whoever took
 * that for no end would never ask for the next phase.
 */
export const endOfPhase = (seconds: number, extra = 0) => Date.now() + (Math.max(0, seconds) + extra) * 1000;
