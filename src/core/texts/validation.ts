/** The chips under a new password: what it still needs. */
export const validation = {
  password: {
    length: '8 characters',
    number: 'numbers',
    lowercase: 'lowercase letters',
    uppercase: 'uppercase letters',
    char: 'special characters',
  },
};
