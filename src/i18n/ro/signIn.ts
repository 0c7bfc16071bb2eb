/** The forms for signing in and up, and for confirming a phone. */
export const signIn = {
  signed_in: 'Ați intrat în cont',
  sign_in_no_account: 'Nu aveți cont?',
  sign_up: 'Înregistrare',
  sign_up_has_account: 'Aveți deja cont?',
  sign_up_login_hint: 'Între 3 și 30 de litere latine și cifre',
  sign_up_password_hint: 'Cel puțin 8 caractere',
  sign_up_rules:
    'Înregistrându-vă, acceptați <1>regulile site-ului</1> și <2>politica de confidențialitate</2>',
  show_password: 'Arată parola',
  hide_password: 'Ascunde parola',

  phone_code: 'Codul din SMS',
  phone_code_sent: 'Am trimis un cod la numărul <1>{{phone}}</1>',
  phone_code_again: 'Trimite alt cod',
  phone_code_again_later: 'Alt cod peste {{seconds}} s',
  phone_other: 'Alt număr',
  phone_add_rules: 'Numărul va apărea în anunțuri doar dacă îl alegeți. Citiți <1>regulile</1>.',

  sign_in_errors: {
    empty: 'Completați câmpul',
    wrong_credentials: 'Numele de utilizator sau parola nu sunt corecte',
    wrong_login: 'Între 3 și 30 de litere latine sau cifre, fără spații',
    login_taken: 'Acest nume este ocupat, alegeți altul',
    weak_password: 'Parola trebuie să aibă cel puțin 8 caractere',
    wrong_phone: 'Introduceți un număr din Moldova, de exemplu 069 123 456',
    phone_taken: 'Numărul este deja folosit de alt cont',
    wrong_code: 'Codul nu este corect',
    wrong_password: 'Parola actuală nu este corectă',
    wrong_email: 'Introduceți o adresă de e-mail, de exemplu nume@exemplu.md',
    email_taken: 'Adresa este deja folosită de alt cont',
    too_many_attempts: 'Prea multe încercări. Reveniți peste câteva minute.',
    unexpected: 'Serviciul nu răspunde acum. Încercați din nou puțin mai târziu.',
  },
};
