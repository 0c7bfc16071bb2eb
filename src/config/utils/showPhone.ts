/** Groups the digits of a Moldovan phone number, without line breaks. Returns any other text unchanged. */
export const showPhone = (phone: string) =>
  phone.replace(/^\+?(\d{3})(\d{2})(\d{3})(\d{3})$/, '+$1\u00a0$2\u00a0$3\u00a0$4');
