export * from "./backdrop/FullScreenMessageBackdrop"
export * from "./placeholders"
export * from "./update/UpdateDialog"
export * from "./update/UpdateToReceiveTicketDialog"
