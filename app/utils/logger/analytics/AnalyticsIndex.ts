export { Analytics } from "./Analytics"
