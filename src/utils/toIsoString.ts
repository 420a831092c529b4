const pad = (value: number) => String(Math.trunc(Math.abs(value))).padStart(2, '0');

/** Local date and time with the offset from UTC, as "2024-03-07T09:05:02+01:00". */
export function toIsoString(date: Date): string {
  const offset = -date.getTimezoneOffset();
  const day = `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
  const time = `${pad(date.getHours())}:${pad(date.getMinutes())}:${pad(date.getSeconds())}`;
  return `${day}T${time}${offset >= 0 ? '+' : '-'}${pad(offset / 60)}:${pad(offset % 60)}`;
}
