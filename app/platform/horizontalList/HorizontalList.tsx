/*
 * Draws the list with the gesture handler's `FlatList`, so that its scrolling can take part in the
 * handling of gestures around it.
 */
import type { ComponentType } from "react"
import { FlatList } from "react-native-gesture-handler"
import type { HorizontalList as Contract } from "./contract"

const SwipeableList = FlatList as ComponentType<object>

/**
 * Spread in, because `object` knows no `horizontal` property; coming last, it wins over the given
 * ones.
 */
export const HorizontalList: Contract = (props) => <SwipeableList {...props} {...{ horizontal: true }} />
