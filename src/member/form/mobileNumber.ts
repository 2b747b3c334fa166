export const isMobileNumber = (account: string) =>
  account.trim().length === 10 && account.trim().startsWith("09");

/** A Taiwanese number as text messages are sent to: "0912345678" is "886912345678". */
export const withCountry = (number: string) => `886${number.trim().slice(1)}`;
