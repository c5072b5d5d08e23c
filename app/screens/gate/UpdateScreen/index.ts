export * from "./UpdateScreen"
