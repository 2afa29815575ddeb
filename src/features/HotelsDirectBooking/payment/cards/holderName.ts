/** The first word is the first name, all the rest the last: "Mary", "Ann Smith". */
export const splitHolderName = (fullName = '') => {
  const [, firstName = '', lastName = ''] = /^(\S*)\s*(.*)$/.exec(fullName.trim()) ?? [];
  return { firstName, lastName };
};
