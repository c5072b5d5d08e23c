/**
 * React's development build traces which props have changed wherever it can mark the time. For that it reads them
 * to the bottom, and those parts of the stores that a reply has replaced throw when they are first read.
 */
if (__DEV__) Object.assign(console, { timeStamp: undefined })
