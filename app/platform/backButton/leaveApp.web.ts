/** A page can't close itself: the browser's back button goes on to whatever came before. */
export const leaveApp = () => false
