/*
 * Types a list cell's props: those of a view, and the row's index, on which its entrance depends.
 */
import type { ViewProps } from "react-native"

export type ListCellProps = ViewProps & { index: number }
