/** What a tab shows. Without a count the text ends in a blank, which the underline spans too. */
export const tabTitle = (title = '', count = 0) => `${title} ${count > 0 ? `(${count})` : ''}`;
