export { setLocale } from "./setLocale"
export { translate, type TxOptions } from "./translate"
export type { Language } from "./translations"
export type { TxKeyPath } from "./TxKeyPath"
