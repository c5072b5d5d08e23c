export * from "./AuthSvc"
export * from "./getUserToken"
export * from "./signInErrors"
export * from "./signUpErrors"
