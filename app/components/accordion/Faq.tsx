/*
 * Turns questions and answers into accordion data, with the question as the title and the answer
 * as the body. Other props pass on to the accordion.
 */
import { useMemo } from "react"
import { Text } from "@/components/text/Text"
import { Accordion, type AccordionProps } from "./Accordion"

type FaqItem = { question: string; answer: string | null }

export type FaqProps = Omit<AccordionProps<string | null>, "data" | "renderItem"> & {
  items: readonly FaqItem[]
  maxItemCount?: number
}

/**
 * An empty answer is treated like null: both show the label for a pending answer.
 */
const drawAnswer = (answer: string | null) =>
  answer ? (
    <Text text={answer} variant="bodyMd" color="textSecondary" />
  ) : (
    <Text tx="questions.pending-answer-label" variant="bodyMdItalic" color="textSecondary" />
  )

export const Faq = ({ items, maxItemCount, ...rest }: FaqProps) => {
  // Compared by content, since the list itself is new at each render and would defeat the memo.
  // Without a maxItemCount, slice keeps all items.
  const contents = JSON.stringify(items)
  const data = useMemo(
    () => items.slice(0, maxItemCount).map(({ question, answer }) => ({ title: question, item: answer })),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- callers give the same items as a new list at each render
    [contents, maxItemCount],
  )
  return <Accordion data={data} renderItem={drawAnswer} {...rest} />
}
