export * from "./ErrorBoundary"
