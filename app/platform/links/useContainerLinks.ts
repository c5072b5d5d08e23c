import type { ContainerLinks } from "./contract"

/** On phones the navigation container reads its links itself. */
export const useContainerLinks: ContainerLinks = () => true
