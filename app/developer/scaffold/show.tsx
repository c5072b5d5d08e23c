import type { ElementType } from "react"
import type { AnyParamList, RouteName } from "@/utils/navigation/routes"
import { generateUid } from "@/utils/generateUid"

/** A screen as its route would draw it. */
export const show = <Name extends RouteName>(
  Screen: ElementType,
  name?: Name,
  params?: AnyParamList[Name],
) => <Screen route={{ key: generateUid(name), name, params }} />
