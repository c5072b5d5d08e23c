/*
 * Gives the native pager the property types of the shared contract.
 */
import type { ComponentType } from "react"
import NativePagerView from "react-native-pager-view"
import type { PagerViewProps } from "./contract"

export const PagerView = NativePagerView as unknown as ComponentType<PagerViewProps>
