const COUNTRY_CODE = '373';

/** The number's digits with the country's code; undefined for anything but a Moldovan number, however it is written. */
export const readPhone = (text: string) => {
  const digits = text.replace(/\D/g, '').replace(/^00/, '');
  const national = digits.replace(new RegExp(`^(${COUNTRY_CODE}|0)`), '');
  return /^[2-9]\d{7}$/.test(national) ? COUNTRY_CODE + national : undefined;
};
