/** An amount in cents, as a number or its text, in whole units. What is no amount stays as it is. */
export const convertToIntegerCurrency = <Amount>(cents: Amount) =>
  Number(cents) ? Math.round(Number(cents)) / 100 : cents;
