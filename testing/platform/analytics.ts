export const logEvent = async (_name: string, _params: Record<string, unknown>) => {}
export const logScreenView = async (_route: string) => {}
