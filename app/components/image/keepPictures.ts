// Phones draw pictures by themselves.
export {}
