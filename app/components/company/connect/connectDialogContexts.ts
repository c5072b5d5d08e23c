/**
 * Holds the record contexts that tell the two dialogs' records apart.
 */
export const CONNECT_DIALOG_RECORD_CTX = "cnct_dilg"
export const DISCONNECT_DIALOG_RECORD_CTX = "dscnct_dilg"
