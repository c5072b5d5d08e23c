/** Names the layer of a department's screen that shows its place in the organisation tree. */
export const getNodeSheetHost = (routeKey: string) => `department-zyr-node-sheet${routeKey}`
