import { useState } from "react"
import type { TextInputProps } from "react-native"

const LINE_HEIGHT = 20

/** Properties of a text input of several lines that is always one line higher than its text. */
export const useGrowingText = (): Pick<TextInputProps, "style" | "onContentSizeChange"> => {
  const [height, setHeight] = useState(LINE_HEIGHT)
  return {
    style: { height },
    onContentSizeChange: ({ nativeEvent }) => setHeight(nativeEvent.contentSize.height + LINE_HEIGHT),
  }
}
