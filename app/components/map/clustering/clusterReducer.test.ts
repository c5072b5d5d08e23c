/*
 * Checks that the reducer orders features by their keys across two region changes, and that it
 * takes the new objects.
 */
import { clusterReducer, getInitialState } from "./clusterReducer"
import type { MapFeature } from "./MapFeature"

/**
 * All markers share one id, so only properties.key can tell them apart.
 */
const marker = (key: string) => ({ id: "shared office", properties: { point_count: 0, key } }) as MapFeature
const group = (id: number) => ({ id, properties: { point_count: 2 } }) as MapFeature

test("what stays on the map keeps its place, and what is new comes last", () => {
  const draw = (state: ReturnType<typeof getInitialState>, clusters: MapFeature[]) =>
    clusterReducer(state, { type: "changeRegion", payload: { clusters } })

  const first = draw(getInitialState(), [group(1), marker("a"), marker("b")])
  const [moved] = [marker("b")]
  const second = draw(first, [marker("c"), moved, group(2), marker("a")])
  expect(second.clusters).toEqual([marker("a"), moved, marker("c"), group(2)])
  // toEqual would also accept the equal object from the first draw; toBe demands the new one.
  expect(second.clusters[1]).toBe(moved)
})
