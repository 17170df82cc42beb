/** Whether a tab is the active one or beside it, where a finger may uncover it at any time. */
export const isTabEnabled = (tabIndex: number, activeIndex: number) =>
  Math.abs(tabIndex - activeIndex) <= 1;
