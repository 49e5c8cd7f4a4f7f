export { default as AgentConnectionDetails } from './screens/AgentConnectionDetails';
export { default as Connections } from './screens/Connections';
export { default as ConnectionsNavigator } from './screens/ConnectionsNavigator';
export { default as Create } from './screens/Create';
