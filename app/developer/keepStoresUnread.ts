/**
 * React's development build traces which props have changed wherever it can mark the time. For that it reads them
 * to the bottom, and those parts of the stores that a reply has replaced throw when they are first read.
 * The entry goes altogether: on phones, libraries take each one that is there for a function.
 */
if (__DEV__) Reflect.deleteProperty(console, "timeStamp")
