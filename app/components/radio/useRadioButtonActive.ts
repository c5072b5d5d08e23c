export { usePressActive as useRadioButtonActive } from "@/components/checkbox/usePressActive"
