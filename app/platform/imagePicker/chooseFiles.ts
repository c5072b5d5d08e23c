/** The browser's own way to the user's pictures. Gives nothing when the user gives up. */
export const chooseFiles = (multiple: boolean) =>
  new Promise<File[] | undefined>((resolve) => {
    const input = document.createElement("input")
    Object.assign(input, { type: "file", accept: "image/*", multiple, hidden: true })
    const finish = (files?: File[]) => {
      input.remove()
      resolve(files)
    }
    input.addEventListener("change", () => finish([...(input.files ?? [])]))
    input.addEventListener("cancel", () => finish())
    // Some browsers forget a picker whose input isn't in the page.
    document.body.append(input)
    input.click()
  })
