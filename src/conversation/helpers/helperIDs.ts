/** The helpers, in the order of their shortcuts. */
export const helperIDs = {
  taskList: 'taskList',
  translate: 'translate',
  hint: 'hint',
  feedback: 'feedback',
  share: 'share',
} as const;

export type HelperID = keyof typeof helperIDs;

/** The open helper, if any. Whoever shows the panel owns the choice. */
export type SelectedHelper = {
  value: HelperID | undefined;
  setValue: (helper: HelperID | undefined) => void;
};

export const HELPER_TEXTS = 'components.ChatColumns.HelperColumn.helperList.';
