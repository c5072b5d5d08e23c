export * from "./MaintenanceScreen"
