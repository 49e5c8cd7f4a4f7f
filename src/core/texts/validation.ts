/** The requirement chips under a new password. */
export const validation = {
  password: {
    length: '8 characters',
    number: 'numbers',
    lowercase: 'lowercase letters',
    uppercase: 'uppercase letters',
    char: 'special characters',
  },
};
