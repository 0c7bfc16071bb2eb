/** A Moldovan number in groups that stay on one line; anything else as it is. */
export const showPhone = (phone: string) =>
  phone.replace(/^\+?(\d{3})(\d{2})(\d{3})(\d{3})$/, '+$1\u00a0$2\u00a0$3\u00a0$4');
