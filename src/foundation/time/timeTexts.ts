/** Shortens a time written as "hh:mma": 09:30am is 9:30 AM, and 09:00am is 9 AM. */
export const standardizedTimeString = (time: string) =>
  time
    .replace(':00am', ' AM')
    .replace('am', ' AM')
    .replace(':00pm', ' PM')
    .replace('pm', ' PM')
    .replace(/^0/, '');

/** Such as "1 hour, 30 min". Hours don't add up to days. */
export function humanizeMinutesDuration(duration: number) {
  const hours = Math.trunc(duration / 60);
  const minutes = duration % 60;
  const texts = [];
  if (hours) texts.push(`${hours} ${hours === 1 ? 'hour' : 'hours'}`);
  if (minutes || !hours) texts.push(`${minutes} min`);
  return texts.join(', ');
}
