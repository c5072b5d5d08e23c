import { type Ref, useImperativeHandle, useRef } from "react"
import { FlatList, type FlatListProps, StyleSheet } from "react-native"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"
import { spacing } from "@/theme/ThemeIndex"

/** Between the focused field and the keyboard. */
const KEYBOARD_MARGIN = 23

export type QuestionListHandle = {
  /** Shows the question at this index; none below 0. */
  scrollTo: (index: number) => void
}

type QuestionListProps<Question> = Omit<FlatListProps<Question>, "data"> & {
  ref?: Ref<QuestionListHandle>
  data: readonly Question[]
}

/** The questions of a form, clear of the keyboard. */
export const QuestionList = <Question,>({ ref, ...rest }: QuestionListProps<Question>) => {
  const list = useRef<FlatList<Question>>(null)
  useImperativeHandle(ref, () => ({
    scrollTo: (index) => {
      if (index >= 0) list.current?.scrollToIndex({ index, viewOffset: spacing.containerPaddingLg })
    },
  }))

  return (
    <FlatList
      ref={list}
      renderScrollComponent={(props) => <KeyboardAwareScroller {...props} bottomOffset={KEYBOARD_MARGIN} />}
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength })
      }
      // A form of hundreds of fields stays as quick to type in as a short one.
      windowSize={5}
      // Android would take the focused field off the screen.
      removeClippedSubviews={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      {...rest}
    />
  )
}

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: spacing.screenPadding,
    paddingVertical: spacing.containerPaddingLg,
    gap: spacing.contentMarginLg,
  },
})
