export { usePressActive as useCheckboxActive } from "./usePressActive"
