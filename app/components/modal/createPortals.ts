import type { ReactNode } from "react"

type Layer = { id: string; content: ReactNode }

const NO_LAYERS: readonly Layer[] = []

/** Holds what each overlay host shows, so that a change redraws that host alone. */
export const createPortals = () => {
  const hosts = new Map<string, readonly Layer[]>()
  const listeners = new Set<() => void>()

  const layersOf = (hostName: string) => hosts.get(hostName) ?? NO_LAYERS
  const setLayers = (hostName: string, layers: readonly Layer[]) => {
    hosts.set(hostName, layers)
    listeners.forEach((listener) => listener())
  }

  return {
    layersOf,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** Shows the content, above all others when it is new and in its own place when it isn't. */
    show: (hostName: string, id: string, content: ReactNode) => {
      const layers = layersOf(hostName)
      const isNew = !layers.some((layer) => layer.id === id)
      setLayers(
        hostName,
        isNew
          ? [...layers, { id, content }]
          : layers.map((layer) => (layer.id === id ? { id, content } : layer)),
      )
    },
    remove: (hostName: string, id: string) =>
      setLayers(
        hostName,
        layersOf(hostName).filter((layer) => layer.id !== id),
      ),
  }
}

export type Portals = ReturnType<typeof createPortals>
