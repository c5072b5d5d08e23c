import { isObservableMap, isObservableSet } from "mobx"

const isMapOrSet = (value: unknown): value is { size: number } =>
  value instanceof Map || value instanceof Set || isObservableMap(value) || isObservableSet(value)

/** Whether a store has nothing to show yet. A model always has, whatever its fields hold. */
export const isEmpty = (data: unknown) =>
  !data || (Array.isArray(data) && data.length === 0) || (isMapOrSet(data) && data.size === 0)
