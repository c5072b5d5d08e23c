import { setStringAsync } from "expo-clipboard"

/** Puts a text into the system's clipboard. */
export const copyText = async (text: string) => {
  if (!(await setStringAsync(text))) throw new Error("The clipboard didn't take the text")
}
