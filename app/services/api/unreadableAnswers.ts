let requestName: string | undefined

/** Has each error that is thrown while an answer is read name its request. By itself, it tells at most the field. */
export const readAnswer = <Result>(name: string, read: () => Result): Result => {
  requestName = name
  try {
    return read()
  } catch (error) {
    throw nameAnswer(error)
  } finally {
    requestName = undefined
  }
}

/** For what can't be read and costs the answer only a part of it. */
export const nameAnswer = (error: unknown) => {
  if (requestName && error instanceof Error) error.message = `${requestName}: ${error.message}`
  return error
}
