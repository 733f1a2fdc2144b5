export const startCrashReports = () => {}
export const report = (_fault: unknown) => {}
