import { isValidElement, type ReactElement, type ReactNode } from "react"
import type { MarkerProperties } from "./MapFeature"

export type MarkerElement = ReactElement<
  Omit<MarkerProperties, "index" | "key" | "point_count"> & { cluster?: boolean; children?: ReactNode }
>

/** Whether a child of the map takes part in the clustering. */
export const isMarker = (child: ReactNode): child is MarkerElement =>
  isValidElement<{ coordinate?: unknown; cluster?: boolean }>(child) &&
  Boolean(child.props.coordinate) &&
  child.props.cluster !== false
