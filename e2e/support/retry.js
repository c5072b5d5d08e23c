// Browsers share the machine with the builds beside them, and a starved page can miss a step. The first failure
// is printed, so that a test that needs its second try often is seen and mended.
jest.retryTimes(1, { logErrorsBeforeRetry: true })
