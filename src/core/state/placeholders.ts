/** Example texts of inputs; the same in every language. */
export const PLACEHOLDERS = {
  EMAIL: 'name@example.com',
};
