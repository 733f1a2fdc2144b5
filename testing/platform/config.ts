const server = 'http://localhost:4200'

export const config = {
  coreUrl: server,
  socketUrl: server,
  pluginUuid: '00000000-0000-4000-8000-000000000001',
  signInUuid: '00000000-0000-4000-8000-000000000002',
}
