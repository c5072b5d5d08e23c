/** A host's name holds a dot before any port, and no scheme that people type does. */
const SCHEME = /^[a-z][a-z\d+-]*:/i

/** The whole address, where somebody typed only "kivo.example/ball". */
export const withScheme = (address: string) => (SCHEME.test(address) ? address : `http://${address}`)
